namespace Kavora.Cluster;

/// <summary>What a machine with free games and a jackpot match remembers of a player.</summary>
internal class MatchState
{
    public FreeRounds? Free { get; set; }

    /// <summary>Free or super free games.</summary>
    public Gs.EnumGameType FreeGame { get; set; }

    /// <summary>Super free games are played with the average of the bets that led to them.</summary>
    public decimal FreeBet { get; set; }

    /// <summary>The picks of the match, which is played before anything else goes on.</summary>
    public JackpotPicks? Picks { get; set; }

    public BetAverage Meter { get; set; } = new();
}
