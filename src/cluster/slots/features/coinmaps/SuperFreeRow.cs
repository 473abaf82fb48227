namespace Kavora.Cluster;

/// <param name="WildOdds">What the wild can multiply by, for each building of the map.</param>
internal sealed record SuperFreeRow(int Games, IReadOnlyList<IReadOnlyList<int>> WildOdds, IReadOnlyList<IReadOnlyList<int>> Weights);
