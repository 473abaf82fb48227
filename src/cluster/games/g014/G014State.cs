namespace Kavora.Cluster.G014;

internal sealed class G014State : CoinMapState
{
    /// <summary>What the running respin or super game has won.</summary>
    public decimal Won { get; set; }

    /// <summary>New trains have landed, and the next request only reveals them and brings the spins back.</summary>
    public bool IsRevealDue { get; set; }
}
