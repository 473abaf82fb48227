namespace Kavora.Cluster.G001;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G001State
{
    public int Meter { get; set; }

    public MapWalk Map { get; set; } = new();

    /// <summary>The free game or super free game that runs.</summary>
    public FreeRounds? Rounds { get; set; }

    public decimal EachPig { get; set; }

    /// <summary>The wheel's slot that waits to be collected.</summary>
    public int WheelSlot { get; set; }
}
