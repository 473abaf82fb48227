namespace Kavora.Client;

/// <summary>Stands in for a screen that nobody has registered, so that the player can always close it and go on.</summary>
public sealed class FallbackScreen : BaseUI
{
    public FallbackScreen(Node node, string key)
        : base(node)
    {
        pauseBGInGame = true;
        World.Log.Warning($"nobody has registered the screen {key}");
        var panel = PanelKit.Framed(node, Wording.Of("lobby_coming_soon"), 820, 500);
        panel.Picture("kit/owl", 310, 110, 200);
        panel.Text(Wording.Of("screen_being_built"), 410, 390, Looks.Row with { Size = 30 }, fit: 700);
        PanelKit.Close(panel, OnClickClose);
        antZoom = PanelKit.Zoom(node);
    }

    /// <summary>Lets the world use this screen for every unknown key.</summary>
    public static void Serve(World world) => world.Scenes.Fallback = (node, key) => new FallbackScreen(node, key);
}
