namespace Kavora.Cluster.G011;

/// <summary>How often a cell of the base game carries house points, and how many.</summary>
internal sealed record PawRow(int OneCellIn, IReadOnlyList<int> Points, IReadOnlyList<int> Weights);
