namespace Kavora.Cluster.G033;

/// <summary>What the machine remembers of a player: the word map, and the feature that is played.</summary>
internal sealed class G033State
{
    /// <summary>How often each place of the word map was hit.</summary>
    public Dictionary<int, int> Letters { get; set; } = [];

    public BetAverage Bets { get; set; } = new();

    /// <summary>What the bonus under way is played for.</summary>
    public decimal FieldBet { get; set; }

    public MushroomField? Field { get; set; }

    public FreeRounds? Free { get; set; }

    public int Flowers { get; set; }

    /// <summary>Jackpots that the bet of the paid spin has unlocked.</summary>
    public int OpenJackpots { get; set; }
}
