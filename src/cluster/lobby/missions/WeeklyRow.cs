namespace Kavora.Cluster;

internal sealed record WeeklyRow(int Middle, int Goal, IReadOnlyList<decimal> BoxOdds, IReadOnlyList<CoinPack> Packs);
