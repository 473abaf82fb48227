namespace Kavora.Cluster;

/// <summary>Pays equal symbols from the left along fixed lines.</summary>
internal sealed class LinePays
{
    private readonly SymbolRow[] _symbols;
    private readonly int[][] _lines;
    private readonly int[] _wilds;

    /// <param name="lines">For each line the row on every reel, from 0.</param>
    /// <param name="wilds">They stand for every symbol that pays; a line pays the best that it can be read as.</param>
    public LinePays(IReadOnlyList<SymbolRow> symbols, IReadOnlyList<IReadOnlyList<int>> lines, params IReadOnlyList<int> wilds)
    {
        _symbols = [.. symbols.Where(symbol => symbol.Pays is not null)];
        _lines = [.. lines.Select(line => line.ToArray())];
        _wilds = [.. wilds];
    }

    public IReadOnlyList<Hit> Find(Window window)
    {
        var hits = new List<Hit>();
        for (int line = 0; line < _lines.Length; line++)
        {
            if (Best(window, _lines[line], line + 1) is { } hit)
            {
                hits.Add(hit);
            }
        }

        return hits;
    }

    private Hit? Best(Window window, int[] line, int number)
    {
        int first = window[0, line[0]];
        bool isWild = _wilds.Contains(first);
        SymbolRow? best = null;
        decimal odds = 0m;
        int cells = 0;
        foreach (var symbol in _symbols)
        {
            if (symbol.Id != first && !isWild)
            {
                continue;
            }

            int length = LengthOf(window, line, symbol.Id);
            if (symbol.Pays![length - 1] > odds)
            {
                (best, odds, cells) = (symbol, symbol.Pays[length - 1], length);
            }
        }

        return best is null ? null : new Hit(best.Id, odds, [.. line.Take(cells).Select((row, reel) => window.Point(reel, row))], number);
    }

    private int LengthOf(Window window, int[] line, int symbol)
    {
        int length = 1;
        while (length < line.Length && (window[length, line[length]] == symbol || _wilds.Contains(window[length, line[length]])))
        {
            length++;
        }

        return length;
    }
}
