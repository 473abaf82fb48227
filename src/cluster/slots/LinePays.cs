namespace Kavora.Cluster;

/// <summary>Pays equal symbols from the left along fixed lines.</summary>
internal sealed class LinePays
{
    private readonly IReadOnlyList<SymbolRow> _symbols;
    private readonly IReadOnlyList<IReadOnlyList<int>> _lines;
    private readonly IReadOnlyList<int> _wilds;

    /// <param name="lines">For each line the row on every reel, from 0.</param>
    /// <param name="wilds">They stand for every symbol that pays; a line pays the best that it can be read as.</param>
    public LinePays(IReadOnlyList<SymbolRow> symbols, IReadOnlyList<IReadOnlyList<int>> lines, params IReadOnlyList<int> wilds)
    {
        _symbols = symbols;
        _lines = lines;
        _wilds = wilds;
    }

    public IReadOnlyList<Hit> Find(Window window) => [.. _lines.Select((line, i) => Best(window, line, i + 1)).OfType<Hit>()];

    private Hit? Best(Window window, IReadOnlyList<int> line, int number)
    {
        Hit? best = null;
        foreach (var symbol in _symbols)
        {
            var length = 0;
            while (length < line.Count && (window[length, line[length]] == symbol.Id || _wilds.Contains(window[length, line[length]])))
            {
                length++;
            }

            if (length > 0 && symbol.Pays is { } pays && pays[length - 1] > (best?.Odds ?? 0))
            {
                best = new Hit(symbol.Id, pays[length - 1], [.. line.Take(length).Select((row, reel) => window.Point(reel, row))], number);
            }
        }

        return best;
    }
}
