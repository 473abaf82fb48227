namespace Kavora.Cluster.G004;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G004State
{
    public int Meter { get; set; }

    /// <summary>The bets of all coins in the meter together; banks pay by their average.</summary>
    public decimal Staked { get; set; }

    /// <summary>The page of the map.</summary>
    public int Step { get; set; }

    public List<OpenedBank> Opened { get; set; } = [];

    /// <summary>The last of the opened banks has not been collected yet.</summary>
    public bool IsVisiting { get; set; }

    public WheelRun? Wheel { get; set; }

    public PickRun? Picks { get; set; }
}
