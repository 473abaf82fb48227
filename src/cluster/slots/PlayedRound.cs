namespace Kavora.Cluster;

/// <summary>A round that has been paid out.</summary>
internal sealed record PlayedRound(decimal Bet, decimal Won, bool IsBigWin);
