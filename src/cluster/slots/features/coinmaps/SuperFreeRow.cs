namespace Kavora.Cluster;

/// <param name="Least">So many bets the games of each building win together at least.</param>
/// <param name="WildOdds">What the wild can multiply by, for each building of the map.</param>
internal sealed record SuperFreeRow(int Games, IReadOnlyList<decimal> Least, IReadOnlyList<IReadOnlyList<int>> WildOdds, IReadOnlyList<IReadOnlyList<int>> Weights);
