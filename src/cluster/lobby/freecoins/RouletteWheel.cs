namespace Kavora.Cluster;

/// <summary>A wheel's slices and those among them whose key opens the next wheel.</summary>
internal sealed record RouletteWheel(IReadOnlyList<int> Prizes, IReadOnlyList<int> Keys);
