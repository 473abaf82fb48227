namespace Kavora.Cluster;

/// <summary>One way to play the free games: few of them with many wilds, or many with few. The mystery has neither until it is drawn.</summary>
internal sealed record FreeOption(int Games, int Wilds, int AddedGames = 0, int AddedWilds = 0);
