namespace Kavora.Cluster;

/// <summary>Pays a symbol that stands on neighbouring reels from the left, once for every way through its cells.</summary>
internal sealed class WayPays
{
    private readonly IReadOnlyList<SymbolRow> _symbols;
    private readonly IReadOnlyList<int> _wilds;

    public WayPays(IReadOnlyList<SymbolRow> symbols, params IReadOnlyList<int> wilds)
    {
        _symbols = symbols;
        _wilds = wilds;
    }

    /// <summary>How many ways lead through a symbol; more than one through a wild that multiplies.</summary>
    public Func<int, int> WaysThrough { get; init; } = _ => 1;

    public IReadOnlyList<Hit> Find(Window window)
    {
        var hits = new List<Hit>();
        foreach (var symbol in _symbols)
        {
            if (symbol.Pays is { } pays && Find(window, symbol.Id, pays) is { } hit)
            {
                hits.Add(hit);
            }
        }

        return hits;
    }

    private Hit? Find(Window window, int symbol, IReadOnlyList<decimal> pays)
    {
        var cells = new List<Gs.SymbolPoint>();
        var ways = 1;
        var reel = 0;
        for (; reel < window.Reels; reel++)
        {
            var before = cells.Count;
            for (var row = 0; row < window.Rows; row++)
            {
                if (window[reel, row] == symbol || _wilds.Contains(window[reel, row]))
                {
                    cells.Add(window.Point(reel, row));
                }
            }

            if (cells.Count == before)
            {
                break;
            }

            ways *= cells.Skip(before).Sum(cell => WaysThrough(cell.Symbol.Id));
        }

        var odds = reel == 0 ? 0 : pays[Math.Min(reel, pays.Count) - 1] * ways;
        return odds > 0 ? new Hit(symbol, odds, cells) : null;
    }
}
