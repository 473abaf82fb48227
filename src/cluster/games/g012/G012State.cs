namespace Kavora.Cluster.G012;

/// <summary>What the machine remembers of a player's round.</summary>
internal sealed class G012State
{
    /// <summary>Which offer the player has won, from 1.</summary>
    public int Level { get; set; }

    public FreeRounds? Free { get; set; }

    public CoinBoard? Board { get; set; }

    /// <summary>Respins that a chilli brings back when it lands.</summary>
    public int Respins { get; set; }

    /// <summary>The player sees the board. One spin opens it, unless the respin was chosen.</summary>
    public bool IsBoardOpen { get; set; }

    /// <summary>Where the reel of each chilli on the finished board stops.</summary>
    public List<int> Prizes { get; set; } = [];

    /// <summary>Chillis that the player has opened.</summary>
    public int Opened { get; set; }
}
