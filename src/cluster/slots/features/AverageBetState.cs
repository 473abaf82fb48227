namespace Kavora.Cluster;

internal class AverageBetState : CoinMapState
{
    /// <summary>The bets that have filled the meter since the last point of the map.</summary>
    public decimal BetSum { get; set; }

    public int BetCount { get; set; }
}
