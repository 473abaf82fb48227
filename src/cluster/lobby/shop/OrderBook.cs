namespace Kavora.Cluster;

/// <summary>A player's orders: open ones by number, and the store's transactions that were served.</summary>
internal sealed class OrderBook
{
    public long Last { get; set; }

    public Dictionary<long, uint> Open { get; set; } = [];

    /// <summary>The coins that each open order brings, as they were offered.</summary>
    public Dictionary<long, decimal> Coins { get; set; } = [];

    /// <summary>The usual bet by which the coins of each open order were offered.</summary>
    public Dictionary<long, decimal> Stakes { get; set; } = [];

    /// <summary>When the day ends on which each open order was offered.</summary>
    public Dictionary<long, DateTimeOffset> Days { get; set; } = [];

    public HashSet<string> Served { get; set; } = [];
}
