namespace Kavora.Cluster;

internal sealed record LockedCoin(int Symbol, decimal Coins);
