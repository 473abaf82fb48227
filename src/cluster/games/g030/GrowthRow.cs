namespace Kavora.Cluster.G030;

/// <summary>The sets of reels of one kind of free games, from its start on, and the pots that lead from each count to the next.</summary>
internal sealed record GrowthRow(IReadOnlyList<int> Sets, IReadOnlyList<int> Pots);
