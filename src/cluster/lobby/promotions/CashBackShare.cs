namespace Kavora.Cluster;

/// <summary>A part of the bets that comes back when its time is over.</summary>
internal sealed class CashBackShare
{
    /// <summary>A clock that is set right by so many seconds ends nothing.</summary>
    private const long Slack = 3600;

    public long Begins { get; set; }

    /// <summary>In Unix seconds; 0 when there is none.</summary>
    public long Ends { get; set; }

    public decimal Bet { get; set; }

    public decimal Reward { get; set; }

    public decimal Limit { get; set; }

    /// <summary>Also over when the clock was put back behind its beginning: nobody waits a year for it.</summary>
    public bool IsOverAt(long now) => Ends > 0 && (now >= Ends || now < Begins - Slack);

    /// <summary>The rate counts hundredths of a percent.</summary>
    public void Add(decimal bet, decimal rate)
    {
        Bet += bet;
        Reward = Math.Min(Limit, Reward + decimal.Floor(bet * rate / 10000));
    }
}
