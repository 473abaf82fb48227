namespace Kavora.Client;

/// <summary>Stands behind the closed curtain while the lobby is fetched again.</summary>
public static class LobbyLoadingScene
{
    public static Component Build(Node scene)
    {
        var canvas = scene.World.NewCanvas("MainCanvas", scene);
        canvas.Tag = "MainCanvas";
        var night = PanelKit.Night(new Node(canvas, "ground"));
        canvas.Attach();
        return night.Get<Image>()!;
    }
}
