namespace Kavora.Cluster.G013;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G013State
{
    /// <summary>The bubbles of each bet, by its place in the list of bets.</summary>
    public Dictionary<int, Sea> Seas { get; set; } = [];

    public int Meter { get; set; }

    public BetAverage MeterBets { get; set; } = new();

    public FreeRounds? Free { get; set; }

    public bool IsSuper { get; set; }

    public Sea FreeSea { get; set; } = new();

    public BubblePicks? Picks { get; set; }
}
