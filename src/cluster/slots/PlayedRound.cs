namespace Kavora.Cluster;

/// <summary>A round that has been paid out.</summary>
/// <param name="Won">Everything that it paid, its jackpots too.</param>
/// <param name="BigWinTier">0 for none, then as clients show them.</param>
internal sealed record PlayedRound(string Machine, decimal Bet, decimal Won, decimal Jackpot, int BigWinTier);
