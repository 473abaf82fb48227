namespace Kavora.Cluster;

/// <summary>What clients may announce, and how many at one sign-in.</summary>
internal sealed record PromotionTable(int Most, IReadOnlyList<PromotionRow> Rows);
