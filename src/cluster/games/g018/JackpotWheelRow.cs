namespace Kavora.Cluster.G018;

/// <param name="Odds">The four coin prizes of the first spin, in bets; they grow with each further one.</param>
/// <param name="Buffalos">The three prizes of golden buffalos.</param>
/// <param name="Jackpots">For each spin the two jackpots on the wheel, 0 the smallest.</param>
/// <param name="Weights">How likely each of the twelve segments is, but for the jackpots.</param>
/// <param name="JackpotWeights">How likely a segment with each jackpot is.</param>
internal sealed record JackpotWheelRow(
    IReadOnlyList<decimal> Odds,
    IReadOnlyList<int> Buffalos,
    IReadOnlyList<IReadOnlyList<int>> Jackpots,
    IReadOnlyList<int> Weights,
    IReadOnlyList<int> JackpotWeights);
