namespace Kavora.Cluster.G011;

/// <summary>What the machine remembers of a player: the village, and the feature that is played.</summary>
internal sealed class G011State
{
    public Village Village { get; set; } = new();

    public bool IsFromHouse { get; set; }

    public CoinBoard? Board { get; set; }

    /// <summary>What the boards of this respin have won that are played out.</summary>
    public decimal Banked { get; set; }

    /// <summary>The board is the second one, and leads to no third.</summary>
    public bool IsReplay { get; set; }

    public FoxWalk? Walk { get; set; }

    public FreeRounds? Free { get; set; }

    public bool IsSuper { get; set; }

    public byte[] Children { get; set; } = [];
}
