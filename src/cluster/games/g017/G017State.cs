namespace Kavora.Cluster.G017;

/// <summary>What the machine remembers of a player. One spin can win all features: the map comes first, then the tower, then free games.</summary>
internal sealed class G017State
{
    /// <summary>The symbols in the meter. They may be more than fill it until the point that it leads to is played.</summary>
    public int Meter { get; set; }

    /// <summary>A point was reached that has not been played.</summary>
    public bool IsPointDue { get; set; }

    public BetAverage Bets { get; set; } = new();

    /// <summary>What the point that was reached last is played for.</summary>
    public decimal MapBet { get; set; }

    /// <summary>What each point that was reached has paid; a building counts with nothing.</summary>
    public List<decimal> Way { get; set; } = [];

    public List<Floor> Floors { get; set; } = [];

    public Climb? Climb { get; set; }

    public FreeRounds? Free { get; set; }

    /// <summary>How many shields have won the free games.</summary>
    public int Shields { get; set; }

    /// <summary>The coins of the last spin of the reels, when they have won free games.</summary>
    public List<Link> Links { get; set; } = [];

    /// <summary>A cog with the games on its reel, or a shield without any.</summary>
    internal sealed record Link(int Reel, int Row, int Games);
}
