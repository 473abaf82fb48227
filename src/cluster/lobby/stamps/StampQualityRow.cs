namespace Kavora.Cluster;

/// <summary>How many stamps of a set have this quality, and how often one of them is found.</summary>
internal sealed record StampQualityRow(Ts.StampQuality Quality, int Stamps, int Weight);
