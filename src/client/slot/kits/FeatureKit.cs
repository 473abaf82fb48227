using System.Numerics;

namespace Kavora.Client;

/// <summary>The panels that begin and end a feature of a machine.</summary>
public static class FeatureKit
{
    /// <summary>How much larger the content of a board is that has no button below it.</summary>
    private const float AloneScale = 1.12f;

    private static readonly ClipSet Hopping = new(
        "figure",
        new Clip(
            "hop",
            1.6f,
            true,
            new Track("", Moves.Angle, (0, -3), (.8f, 3, Ease.InOut), (1.6f, -3, Ease.InOut)),
            new Track("", Moves.Y, (0, 0), (.4f, 12, Ease.Out), (.8f, 0, Ease.In), (1.2f, 12, Ease.Out), (1.6f, 0, Ease.In))));

    /// <summary>
    /// A board of 840 by 600 in the machine's colours, without words. Its figure stands beside it, upright below it, so that all of the
    /// panel is free for the number and what has won it.
    /// </summary>
    public static FeatureBoard Board(Node on, SlotTheme theme, string figure, bool hasButton)
    {
        var group = on.Box("panel", 220, 142, 840, 600).Stands(new Place(220, 142, 840, 600), new Place(-18, 330, 840, 600, .9f));
        var frame = new BoardFrame(group, theme);
        var stand = new Node(group, "stand").Stands(new Place(-214, 166, 310, 366), new Place(255, 560, 330, 330));
        var guest = Guest(stand, theme.Guest(figure));
        var hoard = new Hoard(group);
        var told = group.Box("told", 0, hasButton ? 0 : 44, 840, 600);
        told.Scale = new Vector2(hasButton ? 1 : AloneScale);
        var symbols = new BoardSymbols(told);
        var ring = EffectKit.WinRing(told, 420, 252, 190);
        var value = told.Text("", 420, 252, Looks.BigReward, fit: 316);
        var text = told.Text("", 420, 376, Looks.Name with { Size = 36, Edge = -1 }, fit: 600 / told.Scale.X);
        var go = hasButton ? ButtonKit.Long(group, Tone.Green, "", 270, 440, 300, 102, size: 44, carriesOn: true) : null;
        EffectKit.Sparkle(group, 690, 160, 56);
        EffectKit.Sparkle(group, 150, 180, 44);
        return new FeatureBoard(group, frame, value, text, guest, go) { Feast = new BoardFeast(group, frame, value, guest, symbols, hoard, ring) };
    }

    /// <summary>A figure that stands beside a board and hops.</summary>
    public static FittedImage Guest(Node stand, Picture figure)
    {
        var guest = new FittedImage(new Node(stand, "figure").Fill(), figure);
        _ = new Animator(guest.Node, Hopping, "hop");
        return guest;
    }

    /// <summary>Darkens the whole screen below a feature; clear and off at rest.</summary>
    public static (Image Dark, EasingColorAlpha Fade) Curtain(Node on, string name)
    {
        var dark = new Image(new Node(on, name).Fill(), on.World.Art.White) { Color = Color.Clear, Enabled = false };
        return (dark, new EasingColorAlpha(dark.Node) { bAutoWhite = false, colorTemp = new Color(0, 0, 0) });
    }
}
