namespace Kavora.Cluster.G007;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G007State
{
    public int Meter { get; set; }

    /// <summary>The point of the map that was reached last, 0 to 20.</summary>
    public int MapStep { get; set; }

    /// <summary>Features that the paid spin has won and that have not begun, in the order in which they are played.</summary>
    public List<Gs.EnumGameType> Ahead { get; set; } = [];

    /// <summary>The free game or super free game that runs.</summary>
    public FreeRounds? Rounds { get; set; }

    public CoinBoard? Board { get; set; }
}
