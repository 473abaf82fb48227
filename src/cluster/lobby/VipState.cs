namespace Kavora.Cluster;

/// <summary>Where the player stands in the VIP year, whose points the account holds.</summary>
internal sealed class VipState
{
    /// <summary>The level whose rise the player has been shown.</summary>
    public uint Level { get; set; } = 1;

    /// <summary>The year in which the player's VIP points count; 0 before the first look at them.</summary>
    public int Year { get; set; }

    /// <summary>A tenth of last year's points. The year began with it and with the points of the last month.</summary>
    public long Tenth { get; set; }

    public long LastMonth { get; set; }

    /// <summary>The player's points when December began; none before.</summary>
    public long? BeforeDecember { get; set; }
}
