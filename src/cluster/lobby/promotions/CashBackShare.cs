namespace Kavora.Cluster;

/// <summary>
/// A part of the bets that comes back when its time is over. Paid, it still keeps its time and the rest of its limit: the clock may have been ahead.
/// </summary>
internal sealed class CashBackShare
{
    public long Begins { get; set; }

    /// <summary>The earliest time at which this share was seen, before its beginning if the clock was put back. An earlier version kept none.</summary>
    public long Earliest
    {
        get => field > 0 ? field : Begins;
        set;
    }

    /// <summary>When the share ends, in Unix seconds; 0 when there is none.</summary>
    public long Ends { get; set; }

    public decimal Bet { get; set; }

    public decimal Reward { get; set; }

    public decimal Limit { get; set; }

    /// <summary>When the share ends. If the clock was put back behind its beginning, it lasts as long from there: nobody waits a year for it.</summary>
    public long EndsBy(long now) => now < Begins ? Earliest + Ends - Begins : Ends;

    public bool RunsAt(long now) => now < EndsBy(now);

    /// <summary>The rate counts hundredths of a percent.</summary>
    public void Add(decimal bet, decimal rate)
    {
        Bet += bet;
        Reward = Math.Min(Limit, Reward + decimal.Floor(bet * rate / 10000));
    }

    /// <summary>Takes out what has come together, which is the player's.</summary>
    public decimal Take()
    {
        decimal reward = Reward;
        Limit -= reward;
        Reward = 0;
        return reward;
    }
}
