namespace Kavora.Cluster;

/// <summary>Pays equal symbols from the left along fixed lines.</summary>
internal sealed class LinePays
{
    private readonly IReadOnlyList<SymbolRow> _symbols;
    private readonly IReadOnlyList<IReadOnlyList<int>> _lines;

    /// <param name="lines">For each line the row on every reel, from 0.</param>
    public LinePays(IReadOnlyList<SymbolRow> symbols, IReadOnlyList<IReadOnlyList<int>> lines)
    {
        _symbols = symbols;
        _lines = lines;
    }

    public IReadOnlyList<Hit> Find(Window window)
    {
        var hits = new List<Hit>();
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            var symbol = window[0, line[0]];
            var length = line.TakeWhile((row, reel) => window[reel, row] == symbol).Count();
            var odds = _symbols.First(row => row.Id == symbol).Pays is { } pays ? pays[length - 1] : 0;
            if (odds > 0)
            {
                var cells = line.Take(length).Select((row, reel) => window.Point(reel, row)).ToArray();
                hits.Add(new Hit(symbol, odds, cells, i + 1));
            }
        }

        return hits;
    }
}
