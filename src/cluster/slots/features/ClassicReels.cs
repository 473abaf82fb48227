namespace Kavora.Cluster;

/// <summary>Three reels with one line. The draw "classic" says what a spin wins, and the reels stop on it.</summary>
internal sealed class ClassicReels
{
    private const int Reels = 3;

    /// <summary>How many of the lowest symbols also win mixed.</summary>
    private const int Mixed = 3;

    private readonly IReadOnlyList<int> _symbols;
    private readonly ClassicRow _row;

    /// <param name="first">The id of the lowest symbol; the others follow it.</param>
    public ClassicReels(int first, ClassicRow row)
        : this([.. Enumerable.Range(first, row.Pays.Count - 1)], row)
    {
    }

    /// <param name="symbols">The ids of the symbols, in the order of the pays.</param>
    public ClassicReels(IReadOnlyList<int> symbols, ClassicRow row)
    {
        _symbols = symbols;
        _row = row;
        Strips = new Strips([.. symbols.Select(id => (id, 1))], Reels, 1);
    }

    public Strips Strips { get; }

    private int Symbols => _symbols.Count;

    /// <summary>What each line of the table pays.</summary>
    public decimal[] PaysFor(decimal bet) => [.. _row.Pays.Select(odds => Coins.Times(bet, odds))];

    /// <summary>The reels, and the place of their pay in the table when they win.</summary>
    public (Window Window, int? Pay) Spin(Draws draws)
    {
        var window = Strips.Stop(draws);
        int result = draws.Weighted("classic", _row.Weights);
        int[] line = result == 0 ? Miss(draws) : Line(result - 1);
        for (int reel = 0; reel < Reels; reel++)
        {
            window[reel, 0] = _symbols[line[reel]];
        }

        return (window, result == 0 ? null : result - 1);
    }

    private int[] Line(int pay) => pay < Symbols ? [.. Enumerable.Repeat(pay, Reels)] : [.. Enumerable.Range(0, Mixed)];

    /// <summary>The last symbol is another one than the first, and wins nothing mixed with it.</summary>
    private int[] Miss(Draws draws)
    {
        int first = draws.Number("classic miss", Symbols);
        int last = Mixed + draws.Number("classic miss", Symbols - Mixed);
        return [first, draws.Number("classic miss", Symbols), last == first ? 0 : last];
    }
}
