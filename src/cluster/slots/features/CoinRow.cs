namespace Kavora.Cluster;

/// <summary>One kind of coin: how often a coin is of it, and what it is worth. Jackpot coins have no odds.</summary>
internal sealed record CoinRow(int Id, int Weight, IReadOnlyList<decimal>? Odds = null, IReadOnlyList<int>? OddsWeights = null);
