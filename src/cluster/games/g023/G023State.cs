namespace Kavora.Cluster.G023;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G023State
{
    public int Meter { get; set; }

    /// <summary>The point that was reached last; the twentieth stays until its feature is collected.</summary>
    public int Step { get; set; }

    public BetAverage Bets { get; set; } = new();

    /// <summary>What the feature of the last point is played for.</summary>
    public decimal MapBet { get; set; }

    /// <summary>The free games; they are played after the map's feature, when one spin has won both.</summary>
    public FreeRounds? Free { get; set; }

    public FreeRounds? SuperFree { get; set; }

    /// <summary>What the sixth reel showed last, 0 for nothing.</summary>
    public int Jackpot { get; set; }
}
