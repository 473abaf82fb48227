namespace Kavora.Cluster.G030;

/// <summary>How often a cell carries a golden pot, in the base game and in free games, and how many games they win, from the least number on.</summary>
internal sealed record PotRow(int OneCellIn, int InFreeGames, int Least, IReadOnlyList<int> Games, int WildWeight);
