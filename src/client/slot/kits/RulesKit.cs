using Kavora.Host;

namespace Kavora.Client;

/// <summary>The pages that explain a machine.</summary>
public static class RulesKit
{
    private const float Width = 920;
    private const float Height = 440;

    public static PagesView Rules(Node screen, string title, params Action<Node>[] pages)
    {
        var panel = PanelKit.Framed(screen, title, 1040, 610, owl: false);
        PanelKit.Close(panel);
        return PageKit.Pages(panel, 60, 84, Width, Height, pages);
    }

    /// <summary>Symbols with what they pay, from the longest line to the shortest: "5 x 500".</summary>
    public static Action<Node> Pays(SlotTheme theme, params (int Symbol, string[] Lines)[] entries) => page =>
    {
        int columns = entries.Length <= 6 ? 3 : 4;
        int rows = (entries.Length + columns - 1) / columns;
        float wide = Width / columns;
        float high = Height / Math.Max(1, rows);
        var symbols = theme.Symbols(Math.Min(high - 12, 150));
        for (int i = 0; i < entries.Length; i++)
        {
            var row = RowKit.Plate(page, i % columns * wide + 5, i / columns * high + 4, wide - 10, high - 8);
            float size = Math.Min(high - 20, wide * .46f);
            var picture = new FittedImage(row.Box("symbol", 8, (high - 8 - size) / 2 - 2, size, size), symbols[entries[i].Symbol]);
            string[] lines = entries[i].Lines;
            float line = Math.Min(34, (high - 24) / Math.Max(1, lines.Length));
            for (int k = 0; k < lines.Length; k++)
            {
                float y = (high - 8) / 2 + (k - (lines.Length - 1) / 2f) * line - 2;
                row.Text(lines[k], size + 16, y, Looks.Amount with { Size = line * .8f, Edge = -1 }, Align.Left, wide - size - 38);
            }

            picture.Node.Name = "symbol";
        }
    };

    /// <summary>A picture with its explanation.</summary>
    public static Action<Node> Explains(string heading, string picture, string text) => page =>
    {
        page.Text(heading, Width / 2, 30, Looks.Name with { Face = Face.Gold, Size = 36 }, fit: Width - 40);
        _ = new FittedImage(page.Box("picture", 20, 80, 300, 320), page.World.Art[picture]);
        page.Paragraph(text, 350, 90, Width - 380, 310, Looks.Row).AlignY = AlignY.Middle;
    };
}
