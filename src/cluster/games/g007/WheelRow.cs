namespace Kavora.Cluster.G007;

/// <summary>The map wheel. Its last segment, which has no odds of its own, wins all others together.</summary>
internal sealed record WheelRow(IReadOnlyList<decimal> Odds, IReadOnlyList<int> Weights);
