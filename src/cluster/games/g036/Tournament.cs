namespace Kavora.Cluster.G036;

/// <summary>One player's tournament. Its times are the server's seconds.</summary>
internal sealed class Tournament
{
    public int Rank { get; set; }

    public decimal Bet { get; set; }

    /// <summary>The spins that are left until the player has qualified.</summary>
    public int SpinsLeft { get; set; }

    public long Begin { get; set; }

    public long End { get; set; }

    public int Score { get; set; }

    public int Layout { get; set; }

    public int Rivals { get; set; }

    /// <summary>The number from which all that the rivals do follows.</summary>
    public int Seed { get; set; }

    public bool IsWonAt(long time) => IsOverAt(time) && SpinsLeft == 0;

    public bool IsMissedAt(long time) => IsOverAt(time) && SpinsLeft > 0;

    /// <summary>Whether the tournament is over, also when the clock was put back by more than it lasts: nobody waits a year for its end.</summary>
    private bool IsOverAt(long time) => time >= End || time < Begin - (End - Begin);
}
