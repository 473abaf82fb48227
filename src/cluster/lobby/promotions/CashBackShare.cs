namespace Kavora.Cluster;

/// <summary>A part of the bets that comes back when its time is over.</summary>
internal sealed class CashBackShare
{
    /// <summary>In Unix seconds; 0 when there is none.</summary>
    public long Ends { get; set; }

    public decimal Bet { get; set; }

    public decimal Reward { get; set; }

    public decimal Limit { get; set; }

    /// <summary>The rate counts hundredths of a percent.</summary>
    public void Add(decimal bet, decimal rate)
    {
        Bet += bet;
        Reward = Math.Min(Limit, Reward + decimal.Floor(bet * rate / 10000));
    }
}
