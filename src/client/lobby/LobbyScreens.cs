namespace Kavora.Client;

/// <summary>The screens of the lobby, by their keys.</summary>
public sealed class LobbyScreens : IClientModule
{
    public void Register(World world)
    {
        var scenes = world.Scenes;
        foreach (string show in (string[])["menu", "level", "big", "machine"])
        {
            scenes.Register("sample/g001-" + show, node => new GameBarSample(node, show));
        }
    }
}
