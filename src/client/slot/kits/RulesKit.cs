/*
 * Builds the help pages of a machine as actions that fill a page node when they are run. Callers
 * make them with Pays or Explains and hand them to Rules, which frames them in one panel with a
 * close button. Pays lays its symbols out in a grid, with separate places for the wide and the
 * upright form.
 */
using Kavora.Host;

namespace Kavora.Client;

/// <summary>The pages that explain a machine.</summary>
public static class RulesKit
{
    /// <summary>
    /// Has to fit the panel of 1040 by 610 that Rules makes, as Upright has to fit 696 by 1042.
    /// </summary>
    private static readonly Place Wide = new(60, 84, 920, 440);
    private static readonly Place Upright = new(40, 84, 616, 860);

    public static PagesView Rules(Node screen, string title, params Action<Node>[] pages)
    {
        var panel = PanelKit.Framed(screen, title, 1040, 610, new(696, 1042), owl: false);
        PanelKit.Close(panel);
        return PageKit.Pages(panel, Wide, Upright, pages);
    }

    /// <summary>All symbols of the machine that pay by number, as its own table says.</summary>
    public static Action<Node> Pays(SlotTheme theme)
    {
        // Facts are read at once, while the plates are made when the page is built. An id listed
        // twice gets one plate.
        var facts = theme.World.Art.Facts(theme.Game);
        var paying = facts.Symbols.Where(symbol => facts.Pays(symbol.Id).Count > 0).DistinctBy(symbol => symbol.Id);
        return Pays(theme, [.. paying.Select(symbol => (symbol.Id, Lines(facts.Pays(symbol.Id))))]);
    }

    /// <summary>Symbols with what they pay, from the longest line to the shortest: "5 x 500".</summary>
    public static Action<Node> Pays(SlotTheme theme, params (int Symbol, string[] Lines)[] entries) => page =>
    {
        var symbols = theme.Symbols(150);
        for (int i = 0; i < entries.Length; i++)
        {
            var (symbol, lines) = entries[i];
            // Seven entries make two rows of four in the wide form, and four rows of two upright.
            var wide = Field(i, entries.Length <= 6 ? 3 : 4, entries.Length, Wide);
            var row = RowKit.Plate(page, wide.X, wide.Y, wide.Width, wide.Height).Stands(wide, Field(i, 2, entries.Length, Upright));
            _ = new FittedImage(new Node(row, "symbol") { AnchorMin = new(.04f, .08f), AnchorMax = new(.46f, .94f) }, symbols[symbol]);
            var pays = new Label(new Node(row, "pays") { AnchorMin = new(.5f, .08f), AnchorMax = new(.96f, .94f) }, Looks.Amount with { Size = 30, Edge = -1 });
            pays.Align = Align.Left;
            pays.FitWidth = -1;
            pays.Text = string.Join('\n', lines);
        }
    };

    /// <summary>A picture with its explanation.</summary>
    public static Action<Node> Explains(string heading, string picture, string text) => page =>
    {
        var title = page.Text(heading, 0, 0, Looks.Name with { Face = Face.Gold, Size = 36 }, fit: 580);
        // Centred anew for each form: at 460 in the wide one, at 308 upright.
        page.OnForm(upright => title.MoveTo((upright ? Upright : Wide).Width / 2, 30));
        _ = new FittedImage(page.Box("picture", 0, 0, 1, 1).Stands(new Place(20, 80, 300, 320), new Place(148, 90, 320, 320)), page.World.Art[picture]);
        var lines = page.Paragraph(text, 0, 0, 1, 1, Looks.Row);
        lines.AlignY = AlignY.Middle;
        lines.Node.Stands(new Place(350, 90, 540, 310), new Place(30, 440, 556, 380));
    };

    /// <summary>
    /// The entry at index i is the pay for i + 1 symbols, and "0" is left out: 0, 0, 20, 100, 500
    /// gives "5 x 500", "4 x 100", "3 x 20".
    /// </summary>
    private static string[] Lines(IReadOnlyList<string> pays) =>
        [.. Enumerable.Range(0, pays.Count).Reverse().Where(i => pays[i] != "0").Select(i => FormattableString.Invariant($"{i + 1} x {pays[i]}"))];

    /// <summary>
    /// Counts from the page's own corner, so the X and Y of the page are not added. Rows are
    /// rounded up, and no cell is higher than 200. Index 5 of 7 in four wide columns stands at 235,
    /// 204 and measures 220 by 192, gaps taken off.
    /// </summary>
    private static Place Field(int index, int columns, int count, Place page)
    {
        float width = page.Width / columns;
        float height = Math.Min(200, page.Height / ((count + columns - 1) / columns));
        return new Place(index % columns * width + 5, index / columns * height + 4, width - 10, height - 8);
    }
}
