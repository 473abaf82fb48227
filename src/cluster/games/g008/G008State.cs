namespace Kavora.Cluster.G008;

/// <summary>What the machine remembers of a player's round.</summary>
internal sealed class G008State
{
    public FreeRounds? Free { get; set; }

    /// <summary>The board of the respin; in free games it has the cells of the outer reels alone.</summary>
    public CoinBoard? Board { get; set; }

    /// <summary>The large coin that has won a respin in the free games and is paid with it.</summary>
    public LockedCoin? Large { get; set; }
}
