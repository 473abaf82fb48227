namespace Kavora.Client;

/// <summary>Stands behind the closed curtain while the lobby is fetched again.</summary>
public static class LobbyLoadingScene
{
    public static Component Build(Node scene)
    {
        var canvas = scene.World.NewCanvas("MainCanvas", scene);
        canvas.Tag = "MainCanvas";
        var backdrop = canvas.Picture("kit/backdrop", 0, 0, 1280, 720);
        backdrop.Node.Fill();
        canvas.Attach();
        return backdrop;
    }
}
