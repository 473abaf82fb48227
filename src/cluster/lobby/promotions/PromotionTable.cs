namespace Kavora.Cluster;

/// <summary>What clients may announce, and the seconds that a player is then left alone.</summary>
internal sealed record PromotionTable(long Pause, IReadOnlyList<PromotionRow> Rows);
