using Kavora.Host;

namespace Kavora.Client;

/// <summary>Pages that one turns with arrows, for rules and albums.</summary>
public static class PageKit
{
    /// <summary>Arrows left and right of a panel's content and a dot for each page.</summary>
    public static PagesView Pages(Node panel, float x, float y, float width, float height, params Action<Node>[] pages)
    {
        var window = panel.Box("pages", x, y, width, height);
        var nodes = new Node[pages.Length];
        for (int i = 0; i < pages.Length; i++)
        {
            nodes[i] = window.Box("page" + i.ToString(System.Globalization.CultureInfo.InvariantCulture), 0, 0, width, height);
            pages[i](nodes[i]);
        }

        var dots = new Image[pages.Length];
        for (int i = 0; i < dots.Length; i++)
        {
            dots[i] = panel.Picture("slot-kit/reel-light", x + width / 2 + (i - (dots.Length - 1) / 2f) * 30 - 10, y + height + 6, 20);
        }

        const float Arrow = 66;
        float middle = y + (height - Arrow) / 2;
        var back = ButtonKit.Round(panel, "kit/arrow-left", -22, middle, Arrow);
        var next = ButtonKit.Round(panel, "kit/arrow-right", panel.SizeDelta.X + 22 - Arrow, middle, Arrow);
        return new PagesView(window, nodes, dots, back, next);
    }
}
