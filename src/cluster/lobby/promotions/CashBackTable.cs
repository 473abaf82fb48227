namespace Kavora.Cluster;

/// <summary>The item's rate in hundredths of a percent, and the most that comes back, as a multiple of the usual bet.</summary>
internal sealed record CashBackTable(uint ItemRate, decimal LimitOdds);
