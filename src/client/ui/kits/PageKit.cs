using Kavora.Host;

namespace Kavora.Client;

/// <summary>Pages that one turns with arrows, for rules and albums.</summary>
public static class PageKit
{
    /// <summary>Arrows at a panel's sides, the pages between them and a dot for each page; the places are those of the pages.</summary>
    public static PagesView Pages(Node panel, Place wide, Place upright, params Action<Node>[] pages)
    {
        var window = panel.Box("pages", 0, 0, 1, 1).Stands(wide, upright);
        var nodes = new Node[pages.Length];
        for (int i = 0; i < pages.Length; i++)
        {
            nodes[i] = new Node(window, "page" + (i + 1)).Fill();
            pages[i](nodes[i]);
        }

        var dots = new Image[pages.Length];
        for (int i = 0; i < dots.Length; i++)
        {
            dots[i] = window.Picture("slot-kit/reel-light", 0, 0, 20);
            dots[i].Node.AnchorMin = dots[i].Node.AnchorMax = new(.5f, 0);
            dots[i].Node.Position = new((i - (dots.Length - 1) / 2f) * 30, -16);
        }

        return new PagesView(window, nodes, dots, Arrow(panel, "kit/arrow-left", 0), Arrow(panel, "kit/arrow-right", 1));
    }

    private static Button Arrow(Node panel, string picture, float side)
    {
        var arrow = ButtonKit.Round(panel, picture, 0, 0, 66);
        arrow.Node.AnchorMin = arrow.Node.AnchorMax = new(side, .5f);
        arrow.Node.OnForm(upright => arrow.Node.Position = new((side == 0 ? 1 : -1) * (upright ? 24 : 8), 0));
        return arrow;
    }
}
