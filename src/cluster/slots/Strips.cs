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
    public Strips(IReadOnlyList<IReadOnlyList<(int Symbol, int Weight)>> reels, int rows)
        : this([.. reels.Select(Lay)], rows, HiddenRows)
    {
    }

    private Strips(int[][] strips, int rows, int hidden)
    {
        (_strips, _rows, _hidden) = (strips, rows, hidden);
        Tapes = new Gs.ReelTapeTable();
        foreach (var strip in _strips)
        {
            var tape = new Gs.ReelTape();
            tape.Symbols.Add(strip.Select(id => new Gs.ReelSymbol { Id = id }));
            Tapes.Tapes.Add(tape);
        }
    }

    public Gs.ReelTapeTable Tapes { get; }

    /// <summary>The same strips with a symbol as tall as the window. Enough rows are hidden for a part of it to be seen as such.</summary>
    public Strips WithTall(int symbol) =>
        new(WithRuns(symbol, [_rows])._strips, _rows, _rows - 1);

    /// <summary>The same strips with a symbol in runs, whose lengths take turns.</summary>
    public Strips WithRuns(int symbol, IReadOnlyList<int> lengths)
    {
        var turn = 0;
        return new([.. _strips.Select(strip => strip.SelectMany(id => Enumerable.Repeat(id, id == symbol ? lengths[turn++ % lengths.Count] : 1)).ToArray())], _rows, _hidden);
    }

    /// <summary>Stops every reel. The draw "screen" can put a whole picture in place.</summary>
    public Window Stop(Draws draws)
    {
        var height = _rows + (2 * _hidden);
        var columns = _strips
            .Select(strip =>
            {
                var stop = draws.Number("stop", strip.Length);
                return Enumerable.Range(0, height).Select(i => strip[(stop + i) % strip.Length]).ToArray();
            })
            .ToArray();
        var window = new Window(columns, _hidden, _rows);
        if (draws.Text("screen") is { } picture)
        {
            window.Overwrite(picture);
        }

        return window;
    }

    /// <summary>Each place goes to the symbol that has waited longest for its share.</summary>
    private static int[] Lay(IReadOnlyList<(int Symbol, int Weight)> weights, int reel)
    {
        var length = weights.Sum(entry => entry.Weight);
        var credit = weights.Select((entry, i) => (i + reel) * entry.Weight % length).ToArray();
        var strip = new int[length];
        for (var place = 0; place < length; place++)
        {
            for (var i = 0; i < credit.Length; i++)
            {
                credit[i] += weights[i].Weight;
            }

            var best = Array.IndexOf(credit, credit.Max());
            credit[best] -= length;
            strip[place] = weights[best].Symbol;
        }

        return strip;
    }
}
