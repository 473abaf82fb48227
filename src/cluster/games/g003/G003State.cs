namespace Kavora.Cluster.G003;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G003State
{
    /// <summary>How many jackpots of each row the bet of the round has opened.</summary>
    public int OpenJackpots { get; set; }

    /// <summary>The bets that have lit the drums of the meter; 0 for those that a new player finds lit.</summary>
    public List<decimal> MeterBets { get; set; } = [];

    public FreeRounds? Free { get; set; }

    /// <summary>The spins on the classic machines, which are played before the free game goes on.</summary>
    public RetrogemRun? Retrogem { get; set; }

    /// <summary>The cells that won features with the last spin of the main reels, and the game that it was played in.</summary>
    public byte[] Triggers { get; set; } = [];

    public Gs.EnumGameType TriggersIn { get; set; }
}
