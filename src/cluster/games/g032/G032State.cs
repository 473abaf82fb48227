namespace Kavora.Cluster.G032;

/// <summary>What the machine remembers of a player's round.</summary>
internal sealed class G032State
{
    public int OpenJackpots { get; set; }

    public FreeRounds? Free { get; set; }

    /// <summary>By reel: how often its wild has risen in the free games.</summary>
    public int[] WildLevels { get; set; } = [];

    public PrizeBoard? Board { get; set; }
}
