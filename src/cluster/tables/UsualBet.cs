namespace Kavora.Cluster;

/// <summary>The average of a player's last bets, and what follows from it.</summary>
internal sealed class UsualBet
{
    public const string Record = "usual-bet";

    private const decimal Weight = .1m;
    private const decimal Tolerance = 1.25m;

    public decimal Coins { get; set; }

    /// <summary>The greatest average so far: who has bet more once does not count as a beginner again.</summary>
    public decimal Most { get; set; }

    /// <summary>The bet that opens meters and maps since the last level; 0 before the first one.</summary>
    public decimal Opening { get; set; }

    /// <summary>The stake by which a machine has last told what the lobby pays.</summary>
    public decimal Told { get; set; }

    /// <summary>A bet that the player has just changed to counts before the average has quite reached it.</summary>
    public decimal Nearly => Coins * Tolerance;

    public void Add(decimal bet)
    {
        Coins = Coins == 0 ? bet : decimal.Floor(Coins + ((bet - Coins) * Weight));
        Most = Math.Max(Most, Coins);
    }
}
