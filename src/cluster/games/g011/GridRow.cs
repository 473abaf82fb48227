namespace Kavora.Cluster.G011;

/// <summary>What lies on a grid: coins, or something for the free games. A bridge leads back to another grid.</summary>
internal sealed record GridRow(decimal Odds = 0, int Games = 0, int Sets = 0, int Rows = 0, int? WildReel = null, int Bridge = 0);
