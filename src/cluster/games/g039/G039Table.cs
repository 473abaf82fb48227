namespace Kavora.Cluster.G039;

/// <summary>Odds are multiples of the bet.</summary>
/// <param name="WildWeights">How often the wild in the middle counts once, twice and three times.</param>
/// <param name="Coins">What a coin carries to the card.</param>
internal sealed record G039Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<IReadOnlyList<int>> Lines,
    IReadOnlyList<int> WildWeights,
    G039Table.FreeGames Free,
    G039Table.RandomMarks Gifts,
    IReadOnlyList<G039Table.Prize> Coins,
    IReadOnlyList<G039Table.Prize> Wheel)
{
    /// <param name="BonusGames">Mega games and super games.</param>
    /// <param name="CoinWeight">How often coins stand on the strips of free games.</param>
    internal sealed record FreeGames(int Scatters, int Games, int More, int BonusGames, int CoinWeight, int BonusCoinWeight);

    internal sealed record RandomMarks(int OneIn, int Least, int Most);

    /// <param name="Jackpot">Won in place of coins; the smallest is 0.</param>
    internal sealed record Prize(int Weight, decimal Odds = 0, int? Jackpot = null);
}
