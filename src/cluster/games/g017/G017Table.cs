namespace Kavora.Cluster.G017;

/// <summary>Odds are multiples of the bet, on the map of the average bet.</summary>
internal sealed record G017Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, G017Table.FreeGames Free, G017Table.TowerRow Tower, G017Table.Way Map)
{
    /// <param name="Games">What the reel of a cog can show.</param>
    /// <param name="Weights">How often it does.</param>
    /// <param name="WildWeight">Wilds on a strip of the free games before shields add theirs.</param>
    internal sealed record FreeGames(IReadOnlyList<int> Games, IReadOnlyList<int> Weights, int WildWeight);

    /// <param name="Spins">How many there are for a climb.</param>
    /// <param name="RuneWeight">Of each of the five runes.</param>
    /// <param name="StepWeights">Of one to four steps.</param>
    internal sealed record TowerRow(int Spins, int RuneWeight, IReadOnlyList<int> StepWeights);

    /// <param name="Meter">Coins for a step.</param>
    /// <param name="IngotOdds">What an ingot can pay.</param>
    /// <param name="IngotWeights">How often it does.</param>
    /// <param name="Buildings">What each building multiplies the odds of its floors with.</param>
    /// <param name="Floors">What lies behind the coins of each floor: odds, a multiplier such as "x2", "all" or "end".</param>
    internal sealed record Way(
        int Meter,
        IReadOnlyList<decimal> IngotOdds,
        IReadOnlyList<int> IngotWeights,
        IReadOnlyList<decimal> Buildings,
        IReadOnlyList<IReadOnlyList<string>> Floors);
}
