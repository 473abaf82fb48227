namespace Kavora.Client;

/// <summary>Stands in for a screen that nobody has registered, so that the player can always close it and go on.</summary>
public sealed class FallbackScreen : BaseUI
{
    public FallbackScreen(Node node, string key)
        : base(node)
    {
        pauseBGInGame = true;
        var panel = PanelKit.Framed(node, key, 820, 500);
        panel.Paragraph("This place is still being built.", 60, 110, 700, 280, Looks.Row with { Size = 30 }, Align.Middle).AlignY = AlignY.Middle;
        PanelKit.Close(panel, OnClickClose);
        antZoom = PanelKit.Zoom(node);
    }

    /// <summary>Lets the world use it for every unknown key.</summary>
    public static void Serve(World world) => world.Scenes.Fallback = (node, key) => new FallbackScreen(node, key);
}
