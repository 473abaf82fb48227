namespace Kavora.Cluster.G016;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G016State
{
    public int Meter { get; set; }

    /// <summary>The bets that have filled the meter, until what it has led to is collected.</summary>
    public BetAverage Bets { get; set; } = new();

    /// <summary>What picks under way are played for, where an earlier version has begun them: it kept the average here and cleared the bets.</summary>
    public decimal? PickBet { get; set; }

    /// <summary>What each point that was reached has paid; a building counts with nothing.</summary>
    public List<decimal> Way { get; set; } = [];

    /// <summary>The prizes of a building in the order in which they are found, and how many of them have been.</summary>
    public List<decimal>? Picks { get; set; }

    public int Picked { get; set; }

    /// <summary>The free games; they are played after the map's feature, when one spin has won both.</summary>
    public FreeRounds? Free { get; set; }

    public decimal EachCat { get; set; }

    /// <summary>What the sixth reel showed last, by its place in the weights, and what its coin or cat carried.</summary>
    public int Fast { get; set; }

    public string FastExtra { get; set; } = "";
}
