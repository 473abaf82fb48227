namespace Kavora.Cluster;

/// <summary>How many stamps of a set have this quality and these stars, and how often one of them is found: in play, and in a lucky pack.</summary>
internal sealed record StampQualityRow(Ts.StampQuality Quality, int Stars, int Stamps, int Weight, int LuckyWeight);
