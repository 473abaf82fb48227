namespace Kavora.Cluster.G016;

/// <summary>Odds are multiples of the bet, on the map of the average bet.</summary>
/// <param name="FastWeights">For the sixth reel: nothing, the four jackpots, a coin or cat, x2, x3 and x5.</param>
internal sealed record G016Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<int> FastWeights,
    G016Table.Prizes Coin,
    G016Table.FreeGames Free,
    G016Table.Way Map)
{
    internal sealed record Prizes(IReadOnlyList<decimal> Odds, IReadOnlyList<int> Weights)
    {
        public decimal Draw(Draws draws, string name, decimal bet) => Coins.Times(bet, Odds[draws.Weighted(name, Weights)]);
    }

    /// <param name="Coins">So many start them.</param>
    /// <param name="ExtraWeights">How often the cats of a spin bring 0, 1, 2 ... more games.</param>
    internal sealed record FreeGames(int Coins, int Games, int CatWeight, IReadOnlyList<int> ExtraWeights);

    /// <param name="Picks">How many coins are broken in each building.</param>
    /// <param name="Pick">What each of them holds there.</param>
    internal sealed record Way(int Meter, Prizes Treasury, IReadOnlyList<int> Picks, IReadOnlyList<Prizes> Pick);
}
