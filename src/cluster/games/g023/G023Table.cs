namespace Kavora.Cluster.G023;

/// <summary>Pays are multiples of the bet, on the map of the average bet.</summary>
/// <param name="JackpotWeights">For the sixth reel: nothing, then the jackpots from the smallest.</param>
/// <param name="FreeGames">For three, four and five gates.</param>
internal sealed record G023Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<int> JackpotWeights,
    G023Table.TrickRow Tricks,
    IReadOnlyList<int> FreeGames,
    G023Table.Way Map)
{
    /// <param name="BaseWeights">How often the imp does nothing, burns reels, transforms a symbol or throws fireballs.</param>
    /// <param name="FreeWeights">How often he does each of these in free games.</param>
    /// <param name="SuperWeights">How often he does each of these in super free games.</param>
    /// <param name="ReelWeights">How often he burns 0, 1, 2 ... reels.</param>
    /// <param name="CellWeights">How often he throws so many fireballs.</param>
    internal sealed record TrickRow(
        IReadOnlyList<int> BaseWeights,
        IReadOnlyList<int> FreeWeights,
        IReadOnlyList<int> SuperWeights,
        IReadOnlyList<int> ReelWeights,
        IReadOnlyList<int> CellWeights);

    /// <param name="SuperWeights">Symbols that stand on the strips of super free games with a weight of their own: on the first, third and fifth, then on the others.</param>
    internal sealed record Way(
        int Meter, int SuperGames, int MoreSuperGames, IReadOnlyList<IReadOnlyDictionary<int, int>> SuperWeights, IReadOnlyList<House> Houses, ClassicRow Classic);

    /// <summary>What the middle reel can multiply with in the super free games of a house.</summary>
    internal sealed record House(IReadOnlyList<int> Odds, IReadOnlyList<int> Weights);
}
