namespace Kavora.Cluster.G013;

/// <param name="Odds">What a picked bubble can be worth, in bets.</param>
/// <param name="ShellWeights">How likely the last pick is a plain bubble, a shell with coins, or a shell with each jackpot.</param>
internal sealed record PickRow(int Picks, IReadOnlyList<decimal> Odds, IReadOnlyList<int> Weights, decimal ShellOdds, IReadOnlyList<int> ShellWeights);
