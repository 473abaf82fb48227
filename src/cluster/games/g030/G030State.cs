namespace Kavora.Cluster.G030;

/// <summary>What the machine remembers of a player: the meter, and the feature that is played.</summary>
internal sealed class G030State
{
    public int Lights { get; set; }

    public BetAverage Bets { get; set; } = new();

    public FreeRounds? Free { get; set; }

    public Gs.EnumGameType FreeKind { get; set; }

    public decimal FreeBet { get; set; }

    public int Pots { get; set; }

    /// <summary>How often the sets of reels have grown.</summary>
    public int Steps { get; set; }

    /// <summary>The little machines, which stay on the board until the next paid spin.</summary>
    public List<LittleMachine> Machines { get; set; } = [];

    /// <summary>Jackpots that the bet of the paid spin has unlocked.</summary>
    public int OpenJackpots { get; set; }
}
