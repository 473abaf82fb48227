namespace Kavora.Cluster.G027;

/// <param name="Meter">How many eggs fill the meter.</param>
/// <param name="SuperGames">The rounds of super free games.</param>
internal sealed record G027Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    LockUpRow LockUp,
    int Meter,
    int SuperGames,
    IReadOnlyList<HouseRow> Houses);
