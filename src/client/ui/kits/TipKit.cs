namespace Kavora.Client;

/// <summary>Short texts that point at something, and small questions.</summary>
public static class TipKit
{
    /// <summary>A bubble whose point is at x, y; it stands above that point, or below it.</summary>
    public static Label Bubble(Node on, string text, float x, float y, float width, float height, bool below = false)
    {
        const float Point = 16;
        var tip = on.Box("tip", x - width / 2, below ? y + Point : y - height - Point, width, height);
        var bubble = tip.Bar("kit/tip", 0, 0, width, height);
        var point = tip.Picture("kit/tip-point", width / 2 - 17, below ? -Point - 4 : height - 8, 34);
        if (below)
        {
            point.Node.Angle = 180;
        }

        bubble.Node.Name = "bubble";
        var label = tip.Paragraph(text, 18, 12, width - 36, height - 26, Looks.Row with { Size = 24, Edge = 0 }, Align.Middle);
        label.AlignY = AlignY.Middle;
        label.Color = Color.Hex(0x3B1560);
        return label;
    }

    /// <summary>Moves a bubble aside, by its words. Its point stays where it was, as far as the bubble reaches.</summary>
    public static void SetAside(Label words, float aside)
    {
        const float Corner = 40;
        var tip = words.Node.Parent!;
        float reach = tip.Size.X / 2 - Corner;
        tip.X = aside;
        tip.Child("tip-point")!.X = tip.Size.X / 2 - Math.Clamp(aside, -reach, reach);
    }

    /// <summary>A question with up to two answers; the children have the names that its logic looks for.</summary>
    /// <param name="tone">Of the first answer: red where it gives something up.</param>
    /// <param name="shows">What the owl holds while she asks.</param>
    public static TipView Question(
        Node screen, string title, string text, string? yes, string? no = null, bool close = true, Tone tone = Tone.Green, string? shows = null)
    {
        var panel = PanelKit.Framed(screen, title, 820, 430, owl: false);
        panel.OwlOnStage(170, 396, 232, shows);
        var label = panel.Paragraph(text, 306, 84, 468, 186, Looks.Row with { Size = 36 }, Align.Middle);
        label.AlignY = AlignY.Middle;
        bool two = yes is not null && no is not null;
        var ok = yes is null ? null : ButtonKit.Long(panel, tone, yes, two ? 546 : 400, 286, two ? 232 : 280, 92, size: 36);
        var cancel = no is null ? null : ButtonKit.Long(panel, Tone.Purple, no, two ? 302 : 400, 286, two ? 232 : 280, 92, size: 36);
        Name(ok, "Button_Ok");
        Name(cancel, "Button_Cancel");
        return new TipView(panel, label, ok, cancel, close ? PanelKit.Close(panel) : null);
    }

    private static void Name(Button? button, string name)
    {
        if (button.Exists())
        {
            button.Node.Name = name;
        }
    }
}
