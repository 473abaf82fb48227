namespace Kavora.Cluster;

/// <summary>The factor of each multiplier level and the bonuses that lead on from it; 0 at the last.</summary>
internal sealed record MultiplierRow(IReadOnlyList<int> Factors, IReadOnlyList<int> Needs);
