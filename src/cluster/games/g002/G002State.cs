namespace Kavora.Cluster.G002;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G002State
{
    public FreeRounds? Free { get; set; }

    /// <summary>The coins of the spilled bowl, which are picked before the free game goes on.</summary>
    public JackpotPicks? Picks { get; set; }

    /// <summary>What won the free games that have not been shown yet.</summary>
    public byte[] Trigger { get; set; } = [];
}
