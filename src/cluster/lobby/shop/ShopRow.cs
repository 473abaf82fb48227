namespace Kavora.Cluster;

/// <summary>A package under the name that the store knows.</summary>
internal sealed record ShopRow(uint Id, string Product, uint Cents, uint VipPoints, decimal Odds = 0);
