namespace Kavora.Cluster;

/// <summary>What a mission counts.</summary>
internal enum MissionKind
{
    Spins,
    Wins,
    BigWins,

    /// <summary>Wins, each as a multiple of its own bet.</summary>
    Winnings,
}
