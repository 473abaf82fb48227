namespace Kavora.Cluster;

/// <summary>The wheel of a map. Its last segment, which has no odds of its own, wins all others together.</summary>
internal sealed record MapWheelRow(IReadOnlyList<decimal> Odds, IReadOnlyList<int> Weights);
