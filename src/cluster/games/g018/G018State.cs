namespace Kavora.Cluster.G018;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G018State
{
    public TrailWalk Walk { get; set; } = new();

    /// <summary>Wagon wheels have won their wheel, which waits for the map's feature to end.</summary>
    public bool IsWheelDue { get; set; }

    /// <summary>The wheel of the feature that is played, until that is collected.</summary>
    public WheelType Wheel { get; set; }

    public FreeRounds? Free { get; set; }

    public int GoldBuffalos { get; set; }
}
