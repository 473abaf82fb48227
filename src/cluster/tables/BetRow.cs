namespace Kavora.Cluster;

/// <summary>A bet and the player level that opens it.</summary>
internal sealed record BetRow(long Coins, int Level);
