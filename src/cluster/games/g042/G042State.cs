namespace Kavora.Cluster.G042;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G042State
{
    public HiveMap Map { get; set; } = new();

    /// <summary>The free game or super free game that is played.</summary>
    public FreeRounds? Free { get; set; }

    public bool IsSuper { get; set; }

    /// <summary>What the reels have won together with a point of the map; it follows that point's game.</summary>
    public Gs.EnumGameType Waiting { get; set; } = Gs.EnumGameType.GameBase;

    public CoinBoard? Board { get; set; }

    /// <summary>The player sees the board; one spin opens it.</summary>
    public bool IsBoardOpen { get; set; }
}
