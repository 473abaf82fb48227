namespace Kavora.Cluster.G018;

/// <param name="FreeWeights">Symbols that stand on the strips of free games with a weight of their own.</param>
/// <param name="ChangeOneIn">How rarely animals turn into buffalos in the base game.</param>
/// <param name="Ladder">With so many golden buffalos the next kind of animal turns into buffalos.</param>
/// <param name="MoreGames">What two campfires add, and three or more.</param>
/// <param name="Meter">How many buffalos fill the meter.</param>
/// <param name="MapWheel">The prizes of the wheel on the map, in bets.</param>
internal sealed record G018Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyDictionary<int, int> FreeWeights,
    int ChangeOneIn,
    IReadOnlyList<int> Ladder,
    FreeGamesRow Free,
    IReadOnlyList<FreeGamesRow> Buildings,
    IReadOnlyList<int> MoreGames,
    int Meter,
    IReadOnlyList<decimal> MapWheel,
    IReadOnlyList<int> MapWheelWeights,
    JackpotWheelRow JackpotWheel);
