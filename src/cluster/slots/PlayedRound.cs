namespace Kavora.Cluster;

/// <summary>A round that has been paid out.</summary>
/// <param name="BetLevel">The place of its bet among the bets, from 1.</param>
/// <param name="Won">Everything that it paid, its jackpots too.</param>
/// <param name="BigWinTier">0 for none, then as clients show them.</param>
internal sealed record PlayedRound(MachineRow Machine, decimal Bet, int BetLevel, decimal Won, decimal Jackpot, int BigWinTier);
