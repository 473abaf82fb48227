namespace Kavora.Cluster;

internal sealed class ChestState
{
    /// <summary>When the next chest opens, in Unix seconds; 0 before the offer is bought.</summary>
    public long NextAt { get; set; }

    /// <summary>The usual bet at the purchase: later, lower bets take nothing from the chests.</summary>
    public decimal Bet { get; set; }

    /// <summary>Chests opened so far.</summary>
    public int Opened { get; set; }

    /// <summary>What each opened chest held, by its day.</summary>
    public Dictionary<int, decimal> Paid { get; set; } = [];
}
