namespace Kavora.Cluster.G020;

/// <summary>Where a player stands on the way through the wheels.</summary>
internal sealed class WheelRun
{
    /// <summary>The wheel that turns next; past the super wheel when all are played.</summary>
    public int Next { get; set; }

    /// <summary>The wheel that has turned last, and its slice; none before the first turn.</summary>
    public int Last { get; set; }

    public int? Hit { get; set; }

    /// <summary>What all turns have won. A jackpot joins when the player has seen it.</summary>
    public decimal Coins { get; set; }
}
