namespace Kavora.Cluster.G022;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G022State : MatchState
{
    /// <summary>The choice or the box of the map, while it waits for its request.</summary>
    public Gs.EnumGameType? Waiting { get; set; }

    /// <summary>The blue balls that have opened the choice, and what the respin makes of them.</summary>
    public BrimlockBoard? Board { get; set; }

    /// <summary>What each violet ball of the free games wins, and all of them have won.</summary>
    public decimal EachBall { get; set; }

    public decimal BallWins { get; set; }

    public int Step { get; set; }

    /// <summary>The average bet of the last step.</summary>
    public decimal MapBet { get; set; }

    /// <summary>What the boxes behind the player held, by their points.</summary>
    public Dictionary<int, decimal> Boxes { get; set; } = [];
}
