namespace Kavora.Cluster;

/// <summary>So many spins at that machine win so many times the player's usual bet.</summary>
internal sealed record LuckySevensTable(int Machine, int Spins, decimal Odds);
