using Kavora.Host;

namespace Kavora.Client;

/// <summary>The panels that begin and end a feature of a machine.</summary>
public static class FeatureKit
{
    /// <summary>How many free games, respins or picks were won.</summary>
    public static FeatureView Start(Node screen, SlotTheme theme, string title, string number, string caption, string figure, string button = "START") =>
        Popup(screen, theme, title, number, caption, figure, button, 170);

    /// <summary>What a feature paid.</summary>
    public static FeatureView Result(Node screen, SlotTheme theme, string title, decimal amount, string caption, string figure, string button = "COLLECT") =>
        Popup(screen, theme, title, amount.ToString("N0", System.Globalization.CultureInfo.InvariantCulture), caption, figure, button, 104);

    /// <summary>The board of such a panel alone, for games that show and hide it themselves. Without a button it closes by itself.</summary>
    public static FeatureBoard Board(Node on, SlotTheme theme, string title, string caption, string figure, string? button, float size = 170)
    {
        var group = on.Box("panel", 220, 60, 840, 600).Stands(new Place(220, 60, 840, 600), new Place(0, 320, 840, 600, 720 / 840f));
        EffectKit.Rays(group, 420, 300, 1300, .55f);
        group.Bar("kit/panel-nineslice", 60, 70, 720, 440).Hit = true;
        var guest = new FittedImage(group.Box("figure", 0, 250, 210, 250), theme.World.Art[theme.Own(figure)]);
        var ribbon = PanelKit.Ribbon(group, title, 100, 0, 640);
        var value = group.Text("", 420, 252, Looks.BigReward with { Size = size, Edge = size * .18f }, fit: 620);
        var text = group.Text(caption, 420, 376, Looks.Name with { Size = 36, Edge = -1 }, fit: 380);
        var go = button is null ? null : ButtonKit.Long(group, Tone.Green, button, 270, 440, 300, 102, size: 44, carriesOn: true);
        EffectKit.Sparkle(group, 660, 180, 56);
        EffectKit.Sparkle(group, 180, 200, 44);
        return new FeatureBoard(group, ribbon, value, text, guest, go);
    }

    /// <summary>Darkens the whole screen below a feature; clear and off at rest.</summary>
    public static (Image Dark, EasingColorAlpha Fade) Curtain(Node on, string name)
    {
        var dark = new Image(new Node(on, name).Fill(), on.World.Art.White) { Color = Color.Clear, Enabled = false };
        return (dark, new EasingColorAlpha(dark.Node) { bAutoWhite = false, colorTemp = new Color(0, 0, 0) });
    }

    private static FeatureView Popup(Node screen, SlotTheme theme, string title, string number, string caption, string figure, string button, float size)
    {
        PanelKit.Dim(screen);
        var board = Board(screen, theme, title, caption, figure, button, size);
        board.Number.Text = number;
        return new FeatureView(board.Node, board.Title, board.Number, board.Caption, board.Go!, PanelKit.Zoom(screen));
    }
}
