namespace Kavora.Cluster;

/// <param name="Worth">The price text by which the wheel knows its slot.</param>
internal sealed record CoinPack(string Worth, decimal Odds, int Weight);
