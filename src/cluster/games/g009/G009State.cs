namespace Kavora.Cluster.G009;

/// <summary>What the machine remembers of a player's round.</summary>
internal sealed class G009State
{
    public FreeRounds? Free { get; set; }

    /// <summary>The place of the free games' extra wilds in the table.</summary>
    public int Wilds { get; set; }

    public CoinBoard? Board { get; set; }

    /// <summary>The spin that started the respin has won the lions' dance too.</summary>
    public bool IsPickAhead { get; set; }
}
