using System.Numerics;

namespace Kavora.Client;

/// <summary>What promotion popups look like: a framed panel with room for a picture, some words and one way on.</summary>
internal static class AdKit
{
    private const float Width = 860;
    private const float Height = 520;

    /// <summary>Gives the face that the popup fills, 800 by 490.</summary>
    public static Node Framed(AdPopupWindow window, string title, Action close)
    {
        var panel = PanelKit.Framed(window.Node, "", Width, Height, owl: false);
        PanelKit.TitleOf(panel).Says(title);
        Light(panel);
        var face = panel.Box("face", 30, 20, Width - 60, Height - 30);
        var sparks = EffectKit.Sparks(face.Box("sparks", 180, 210, 0, 0), 9, new Vector2(18, 44), new Vector2(20, 90), new Vector2(300));
        window.particleSystemController = new ParticleSystemController(window.Node) { particleSystemList = [sparks] };
        PanelKit.Close(panel, close).CarriesOn = true;
        return face;
    }

    public static Button Go(Node face, string word, string name, Action click)
    {
        var button = ButtonKit.Long(face, Tone.Green, "", 400, 372, 320, 94, click, 38).Says(word);
        button.Node.Name = name;
        return button;
    }

    /// <summary>A machine's picture, on the left of the face.</summary>
    public static Node Tile(Node face, int game)
    {
        var frame = face.Box("tile", 50, 60, 290, 330);
        _ = new FittedImage(frame.Box("picture", 8, 8, 274, 314), face.World.Art[FormattableString.Invariant($"tiles/g{game:000}")]);
        frame.Bar("kit/tile-frame", 0, 0, 290, 330);
        return frame;
    }

    public static string NameKey(int game) => FormattableString.Invariant($"Machine_{game:000}");

    /// <summary>The last line of a popup: everything is on it.</summary>
    public static void Ready(AdPopupWindow window)
    {
        window.antZoom = PanelKit.Zoom(window.Node);
        window.allButtons = [.. window.Node.FindAll<Button>()];
    }

    /// <summary>Gold light behind the picture, within the panel's frame.</summary>
    private static void Light(Node panel)
    {
        var window = panel.Box("light", 14, 12, Width - 28, Height - 28);
        _ = new RectMask(window);
        EffectKit.WinLight(window, 196, 218, 900, 700, .85f);
        EffectKit.WinBeams(window, 196, 218, 1000, .55f);
        var rim = panel.Bar("kit/panel-rim", 0, 0, Width, Height).Node;
        window.SiblingIndex = rim.SiblingIndex = panel.Child("ribbon")!.SiblingIndex;
    }
}
