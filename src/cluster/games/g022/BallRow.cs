namespace Kavora.Cluster.G022;

/// <param name="ToWin">So many blue balls open the choice.</param>
/// <param name="OneIn">How rarely a cell gets a blue ball besides those of the strips.</param>
/// <param name="Odds">What a blue ball can be worth, in bets, and how often it is.</param>
internal sealed record BallRow(int ToWin, int OneIn, IReadOnlyList<decimal> Odds, IReadOnlyList<int> Weights);
