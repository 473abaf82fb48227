namespace Kavora.Cluster.G006;

/// <summary>What the machine remembers of a player's round.</summary>
internal sealed class G006State
{
    public FreeRounds? Free { get; set; }

    public TotemBoard? Board { get; set; }

    /// <summary>Where the two wheels came to rest last.</summary>
    public int JackpotSegment { get; set; }

    public int OddsSegment { get; set; }

    /// <summary>The last screen of the reels led into a respin and was never seen whole.</summary>
    public bool HasLeftRespin { get; set; }
}
