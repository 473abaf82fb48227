namespace Kavora.Cluster;

internal class AverageBetState : CoinMapState
{
    /// <summary>The bets that have filled the meter since the last point of the map.</summary>
    public BetAverage Bets { get; set; } = new();
}
