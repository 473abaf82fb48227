namespace Kavora.Cluster;

/// <summary>The reel strips of one round type, laid out from symbol weights so that equal symbols stand apart.</summary>
internal sealed class Strips
{
    private const int HiddenRows = 2;

    private readonly int[][] _strips;
    private readonly int _rows;
    private readonly int _hidden;

    public Strips(IReadOnlyList<(int Symbol, int Weight)> weights, int reels, int rows)
        : this([.. Enumerable.Repeat(weights, reels)], rows)
    {
    }

    /// <summary>Reels with weights of their own.</summary>
    /// <param name="stack">How many of a symbol stand on one another wherever it comes.</param>
    /// <param name="hidden">Rows above the window, and as many below it.</param>
    public Strips(IReadOnlyList<IReadOnlyList<(int Symbol, int Weight)>> reels, int rows, Func<int, int>? stack = null, int hidden = HiddenRows)
    {
        _rows = rows;
        _hidden = hidden;
        _strips = [.. reels.Select(Lay).Select(strip => strip.SelectMany(id => Enumerable.Repeat(id, stack?.Invoke(id) ?? 1)).ToArray())];
        Tapes = new Gs.ReelTapeTable();
        foreach (int[] strip in _strips)
        {
            var tape = new Gs.ReelTape();
            tape.Symbols.Add(strip.Select(id => new Gs.ReelSymbol { Id = id }));
            Tapes.Tapes.Add(tape);
        }
    }

    public Gs.ReelTapeTable Tapes { get; }

    /// <summary>Stops every reel. The draw "screen" can put a whole picture in place.</summary>
    public Window Stop(Draws draws)
    {
        var window = new Window(Array.ConvertAll(_strips, strip => Column(strip, draws.Number("stop", strip.Length))), _hidden, _rows);
        if (draws.ForcedLists("screen") is { } picture)
        {
            window.Overwrite(picture);
        }

        return window;
    }

    private int[] Column(int[] strip, int stop)
    {
        int[] column = new int[_rows + (2 * _hidden)];
        for (int i = 0; i < column.Length; i++)
        {
            column[i] = strip[(stop + i) % strip.Length];
        }

        return column;
    }

    /// <summary>Each place goes to the symbol that has waited longest for its share.</summary>
    private static int[] Lay(IReadOnlyList<(int Symbol, int Weight)> weights, int reel)
    {
        int length = weights.Sum(entry => entry.Weight);
        int[] credit = weights.Select((entry, i) => (i + reel) * entry.Weight % length).ToArray();
        int[] strip = new int[length];
        for (int place = 0; place < length; place++)
        {
            for (int i = 0; i < credit.Length; i++)
            {
                credit[i] += weights[i].Weight;
            }

            int best = Array.IndexOf(credit, credit.Max());
            credit[best] -= length;
            strip[place] = weights[best].Symbol;
        }

        return strip;
    }
}
