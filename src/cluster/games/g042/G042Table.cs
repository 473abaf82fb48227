namespace Kavora.Cluster.G042;

/// <summary>Odds are multiples of the bet.</summary>
/// <param name="StacksOneIn">How rarely honey runs down into the cell below.</param>
/// <param name="Meter">Honey that leads to the next point of the map.</param>
/// <param name="Wheel">The first sector wins a booster besides.</param>
internal sealed record G042Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    G042Table.FreeGames Free,
    G042Table.SuperGames Super,
    RespinRow Respin,
    int StacksOneIn,
    G042Table.PickGame Picks,
    int Meter,
    IReadOnlyList<G042Table.Sector> Wheel)
{
    /// <param name="QueenPays">What the least number of queens pays, then one more, and so on.</param>
    /// <param name="Weights">Symbols, by their ids, that stand more or less often on the strips than in the base game.</param>
    internal sealed record FreeGames(int Queens, IReadOnlyList<decimal> QueenPays, int Games, int Bees, IReadOnlyDictionary<int, int> Weights);

    /// <param name="Weights">Symbols, by their ids, that stand more or less often on the strips than in the base game.</param>
    /// <param name="BoostedWilds">How often wilds stand on the strips with their booster.</param>
    /// <param name="SixthReel">How many times the pay of five a win over six reels is worth.</param>
    internal sealed record SuperGames(int Games, int BoostedGames, int Bees, IReadOnlyDictionary<int, int> Weights, int BoostedWilds, int SixthReel);

    /// <param name="First">Picks at the start.</param>
    /// <param name="Kinds">Weights of coins alone, extra pay, more picks and a higher jackpot.</param>
    internal sealed record PickGame(int First, IReadOnlyList<int> Kinds, IReadOnlyList<decimal> Odds, IReadOnlyList<int> OddsWeights);

    internal sealed record Sector(decimal Odds, int Weight);
}
