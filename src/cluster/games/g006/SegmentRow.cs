namespace Kavora.Cluster.G006;

/// <summary>The segments of a wheel, clockwise from the pointer.</summary>
internal sealed record SegmentRow(IReadOnlyList<int> Values, IReadOnlyList<int> Weights);
