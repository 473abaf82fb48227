namespace Kavora.Cluster;

/// <summary>The average of a player's last bets.</summary>
internal sealed class UsualBet
{
    public const string Record = "usual-bet";

    private const decimal Weight = .1m;
    private const decimal Tolerance = 1.25m;

    public decimal Coins { get; set; }

    /// <summary>A bet that the player has just changed to counts before the average has quite reached it.</summary>
    public decimal Nearly => Coins * Tolerance;

    public void Add(decimal bet) => Coins = Coins == 0 ? bet : decimal.Floor(Coins + ((bet - Coins) * Weight));
}
