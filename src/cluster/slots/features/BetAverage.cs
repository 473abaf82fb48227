namespace Kavora.Cluster;

/// <summary>The bets with which a player has filled a meter; what it leads to is played with their average.</summary>
internal sealed class BetAverage
{
    public decimal Sum { get; set; }

    public int Count { get; set; }

    /// <summary>How many of the counted bets were given to a new player; no coins stand behind those.</summary>
    public int Given { get; set; }

    /// <summary>Starts from a number of equal bets.</summary>
    public static BetAverage Of(decimal bet, int count = 1) => new() { Sum = bet * count, Count = count };

    public void Add(decimal bet, int count = 1)
    {
        Sum += bet * count;
        Count += count;
    }

    /// <summary>The average, or this bet while none was counted.</summary>
    public decimal Or(decimal bet) => Count == Given ? bet : decimal.Floor(Sum / (Count - Given));
}
