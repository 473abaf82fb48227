namespace Kavora.Cluster.G013;

/// <summary>A kind of bubble; one of size 0 is none.</summary>
/// <param name="Weights">How likely it comes in the base game, in free games and in super free games.</param>
/// <param name="Odds">What it can be worth, in bets; a jackpot bubble has none.</param>
internal sealed record BubbleRow(int Image, int Size, IReadOnlyList<int> Weights, IReadOnlyList<decimal>? Odds = null);
