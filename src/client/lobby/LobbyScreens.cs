namespace Kavora.Client;

/// <summary>The screens of the lobby, by their keys.</summary>
public sealed class LobbyScreens : IClientModule
{
    public void Register(World world)
    {
        var scenes = world.Scenes;
        scenes.Register("LobbyScene", LobbyHall.Build);
        scenes.Register("sample/lobby", node => LobbyStage.Lobby(node));
        foreach (string show in (string[])["menu", "level", "big", "machine"])
        {
            scenes.Register("sample/g001-" + show, node => new GameBarSample(node, show));
        }
    }
}
