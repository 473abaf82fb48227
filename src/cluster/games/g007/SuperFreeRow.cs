namespace Kavora.Cluster.G007;

/// <param name="Weights">How likely each of the wild's odds is, for each building of the map.</param>
internal sealed record SuperFreeRow(
    int Games,
    int BurstWeight,
    IReadOnlyList<int> WildOdds,
    IReadOnlyList<IReadOnlyList<int>> Weights);
