namespace Kavora.Cluster.G027;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G027State
{
    public TrailWalk Walk { get; set; } = new();

    /// <summary>A cell was reached whose feature has not begun.</summary>
    public bool IsCellDue { get; set; }

    /// <summary>What the coin cells of the map have paid, by their number.</summary>
    public Dictionary<int, decimal> Paid { get; set; } = [];

    /// <summary>The lock-up game. The map may come before it or in the middle of it.</summary>
    public LockUp? LockUp { get; set; }

    public FreeRounds? SuperFree { get; set; }

    public int WildFactor { get; set; }
}
