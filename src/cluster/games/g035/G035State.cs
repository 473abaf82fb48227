namespace Kavora.Cluster.G035;

/// <summary>What the machine remembers of a player's round.</summary>
internal sealed class G035State
{
    public int OpenJackpots { get; set; }

    public bool IsHighBet { get; set; }

    public FreeRounds? Free { get; set; }

    public CoinBoard? Board { get; set; }

    /// <summary>Rounds of the respin; none before the request that shows its board.</summary>
    public int? Played { get; set; }

    public int Rounds { get; set; }
}
