namespace Kavora.Cluster.G026;

internal sealed record G026Table : LightWheelTable
{
    public required WolfRow Base { get; init; }

    public required WolfRow Free { get; init; }

    public required WolfRow Super { get; init; }

    /// <summary>What a pot of gold or a pig coin is worth.</summary>
    public required IReadOnlyList<WheelSlice> Values { get; init; }

    /// <summary>How often a pig coin adds one, two or three games.</summary>
    public required IReadOnlyList<int> MoreGamesWeights { get; init; }
}
