namespace Kavora.Cluster;

/// <param name="Prize">On machines whose coins name their jackpot.</param>
internal sealed record LockedCoin(int Symbol, decimal Coins, string? Prize = null);
