namespace Kavora.Cluster;

/// <summary>
/// A part of the bets that comes back when its time is over. Paid, it still keeps its time and the rest of its limit: the clock may have been ahead.
/// </summary>
internal sealed class CashBackShare
{
    public long Begins { get; set; }

    /// <summary>In Unix seconds; 0 when there is none.</summary>
    public long Ends { get; set; }

    /// <summary>From when on it has run before its beginning, by a clock that was put back, and until when. 0 when it has not.</summary>
    public long EarlyFrom { get; set; }

    public long EarlyTo { get; set; }

    public decimal Bet { get; set; }

    public decimal Reward { get; set; }

    public decimal Limit { get; set; }

    /// <summary>It lasts as long by any clock; what it has had early is taken off.</summary>
    public long EndsBy(long now) => now < Begins ? EarlyFrom + Ends - Begins : Ends - (EarlyTo - EarlyFrom);

    public bool RunsAt(long now) => now < EndsBy(now);

    /// <summary>Keeps count of the time before its beginning.</summary>
    public void Meet(long now)
    {
        if (now < Begins)
        {
            EarlyFrom = now < EarlyFrom || EarlyFrom == 0 ? now : EarlyFrom;
            EarlyTo = now;
        }
    }

    /// <summary>The rate counts hundredths of a percent.</summary>
    public void Add(decimal bet, decimal rate)
    {
        Bet += bet;
        Reward = Math.Min(Limit, Reward + decimal.Floor(bet * rate / 10000));
    }

    /// <summary>What has come together is the player's.</summary>
    public decimal Take()
    {
        decimal reward = Reward;
        Limit -= reward;
        Reward = 0;
        return reward;
    }
}
