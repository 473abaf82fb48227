namespace Kavora.Cluster;

/// <param name="Weights">How likely each of the wild's odds is, for each building of the map.</param>
internal sealed record SuperFreeRow(int Games, IReadOnlyList<int> WildOdds, IReadOnlyList<IReadOnlyList<int>> Weights);
