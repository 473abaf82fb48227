/*
 * Multiplies, reel by reel from the left, the ways in which a symbol or a wild shows, until a reel
 * has none. The public Find tries each paying symbol by itself, so one wild can count in several
 * hits; the private one works out a single hit. The window is only read, and nothing is kept
 * between calls.
 */
namespace Kavora.Cluster;

/// <summary>Pays a symbol that stands on neighbouring reels from the left, once for every way through its cells.</summary>
internal sealed class WayPays
{
    private readonly SymbolRow[] _symbols;
    private readonly int[] _wilds;

    public WayPays(IReadOnlyList<SymbolRow> symbols, params IReadOnlyList<int> wilds)
    {
        // Symbols without pays drop out here, so Find can rely on Pays; their ids may still serve
        // as wilds.
        _symbols = [.. symbols.Where(symbol => symbol.Pays is not null)];
        _wilds = [.. wilds];
    }

    /// <summary>How many ways lead through a symbol; more than one through a wild that multiplies.</summary>
    public Func<int, int>? WaysThrough { get; init; }

    public IReadOnlyList<Hit> Find(Window window)
    {
        var hits = new List<Hit>();
        foreach (var symbol in _symbols)
        {
            if (Find(window, symbol.Id, symbol.Pays!) is { } hit)
            {
                hits.Add(hit);
            }
        }

        return hits;
    }

    private Hit? Find(Window window, int symbol, IReadOnlyList<decimal> pays)
    {
        int ways = 1;
        int reels = 0;
        while (reels < window.Reels && WaysOn(window, reels, symbol) is > 0 and var through)
        {
            ways *= through;
            reels++;
        }

        // With 2, 1 and 3 matching cells and then none, this is pays[2] * 6. Runs longer than the
        // list take its last entry; no reels at all would give index -1, hence the check.
        decimal odds = reels == 0 ? 0 : pays[Math.Min(reels, pays.Count) - 1] * ways;
        // A run whose length pays 0 gives no hit.
        return odds > 0 ? new Hit(symbol, odds, CellsOf(window, reels, symbol)) : null;
    }

    private int WaysOn(Window window, int reel, int symbol)
    {
        int ways = 0;
        for (int row = 0; row < window.Rows; row++)
        {
            if (Counts(window[reel, row], symbol))
            {
                // Asked for the symbol shown, not the one being paid, so a wild brings its own
                // factor to each.
                ways += WaysThrough?.Invoke(window[reel, row]) ?? 1;
            }
        }

        return ways;
    }

    private List<Gs.SymbolPoint> CellsOf(Window window, int reels, int symbol)
    {
        var cells = new List<Gs.SymbolPoint>();
        foreach (var (reel, row) in window.Cells)
        {
            // The same test as in WaysOn, so the cells told are those that were counted.
            if (reel < reels && Counts(window[reel, row], symbol))
            {
                cells.Add(window.Point(reel, row));
            }
        }

        return cells;
    }

    private bool Counts(int shown, int symbol) => shown == symbol || _wilds.Contains(shown);
}
