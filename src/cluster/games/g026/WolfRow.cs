namespace Kavora.Cluster.G026;

/// <summary>The wolf in one of the games.</summary>
/// <param name="GrowthWeights">How often the reels grow by one row, two ...</param>
/// <param name="CellWeights">How often a cell of the grown reels holds a plain symbol, gold, a pig coin, sapphires and rubies.</param>
internal sealed record WolfRow(int OneIn, IReadOnlyList<int> GrowthWeights, IReadOnlyList<int> CellWeights);
