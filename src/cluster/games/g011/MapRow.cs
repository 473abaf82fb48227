namespace Kavora.Cluster.G011;

/// <summary>The way of the dice map, and how often a throw brings house points instead of steps.</summary>
internal sealed record MapRow(int PawsOneIn, IReadOnlyList<int> Paws, IReadOnlyList<GridRow> Grids);
