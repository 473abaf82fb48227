namespace Kavora.Cluster.G005;

internal sealed class G005State : CoinMapState
{
    /// <summary>The bets that have filled the meter since the last point of the map.</summary>
    public decimal BetSum { get; set; }

    public int BetCount { get; set; }
}
