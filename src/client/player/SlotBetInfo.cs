namespace Kavora.Client;

/// <summary>The selected bet; levels count from 1.</summary>
public readonly record struct SlotBetInfo(int GameId, int CurrentBetLevel, int MaxBetLevel, decimal CurrentBet);
