namespace Kavora.Client;

/// <summary>One way to play the free games, and what a further step has added to it. The mystery has no games until it is drawn.</summary>
public readonly record struct FreeOption(int Games, int Wilds, int AddedGames, int AddedWilds);
