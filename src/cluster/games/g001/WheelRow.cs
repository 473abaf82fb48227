namespace Kavora.Cluster.G001;

/// <summary>The map wheel's slots; the first one brings the booster as well.</summary>
internal sealed record WheelRow(IReadOnlyList<decimal> Odds, IReadOnlyList<int> Weights);
