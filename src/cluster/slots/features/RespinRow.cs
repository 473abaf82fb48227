namespace Kavora.Cluster;

/// <summary>How many coins start the respin, and how often a coin lands in an empty cell.</summary>
internal sealed record RespinRow(int Coins, int Rounds, int LandsOneIn);
