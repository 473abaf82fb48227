namespace Kavora.Cluster.G009;

internal sealed record G009Table : RespinTable
{
    /// <summary>How many wilds can be added to the strips of the free games.</summary>
    public required IReadOnlyList<int> ExtraWilds { get; init; }

    public required IReadOnlyList<int> ExtraWildWeights { get; init; }

    /// <summary>How likely the lions' dance leads to free games, and to the respin.</summary>
    public required IReadOnlyList<int> PickWeights { get; init; }
}
