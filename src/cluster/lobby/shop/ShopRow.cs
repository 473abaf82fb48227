namespace Kavora.Cluster;

/// <summary>A package under the name that the store knows. Some bring coins back for some hours.</summary>
internal sealed record ShopRow(uint Id, string Product, uint Cents, uint VipPoints, decimal Odds = 0, int CashBackHours = 0);
