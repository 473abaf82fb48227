namespace Kavora.Client;

/// <summary>What a sample of a slot screen shows: symbols by reel, from the top.</summary>
public sealed record SlotFacts(string Game, string Title, int Rows, string Mascot, string Goal, int[][] Symbols, string Value, bool JackpotReel = false);
