namespace Kavora.Cluster.G027;

/// <param name="Meter">How many eggs fill the meter.</param>
/// <param name="SuperGames">The rounds of super free games.</param>
/// <param name="SuperWeights">
/// What stands on their reels: on the first, third and fifth, then on the others. Each house has a set of its own; the last set is that of all further ones.
/// </param>
internal sealed record G027Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    LockUpRow LockUp,
    int Meter,
    int SuperGames,
    IReadOnlyList<IReadOnlyList<IReadOnlyDictionary<int, int>>> SuperWeights,
    IReadOnlyList<HouseRow> Houses);
