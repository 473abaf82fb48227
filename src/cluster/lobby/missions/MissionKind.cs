namespace Kavora.Cluster;

/// <summary>What a mission counts.</summary>
internal enum MissionKind
{
    Spins,
    Wins,
    BigWins,

    /// <summary>Coins bet; the goal is in feature bets.</summary>
    Bet,

    /// <summary>Coins won; the goal is in feature bets.</summary>
    Win,
}
