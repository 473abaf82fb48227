namespace Kavora.Cluster;

/// <summary>Where the player stands in the VIP year, whose points the account holds.</summary>
internal sealed class VipState
{
    /// <summary>The level whose rise the player has been shown.</summary>
    public uint Level { get; set; } = 1;

    /// <summary>0 before the first look at it.</summary>
    public int Year { get; set; }

    /// <summary>With which the year began: a tenth of the last one's points, and those of its last month.</summary>
    public long Tenth { get; set; }

    public long LastMonth { get; set; }

    /// <summary>The player's points when December began; none before.</summary>
    public long? BeforeDecember { get; set; }
}
