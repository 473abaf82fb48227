namespace Kavora.Cluster;

/// <summary>How levels follow each other.</summary>
/// <param name="Spins">Spins at the feature bet that lead from the first level to the second.</param>
/// <param name="MoreSpins">How many more each further level takes.</param>
/// <param name="CoinsPerExperience">The share of its bets that a level gives back.</param>
internal sealed record LevelRule(
    int Last,
    decimal Spins,
    decimal MoreSpins,
    decimal CoinsPerExperience,
    int VipPoints,
    int BigEvery);
