namespace Kavora.Cluster;

/// <summary>A player's orders: open ones by number, and the store's transactions that were served.</summary>
internal sealed class OrderBook
{
    public long Last { get; set; }

    public Dictionary<long, uint> Open { get; set; } = [];

    /// <summary>What the open ones bring, as it was offered.</summary>
    public Dictionary<long, decimal> Coins { get; set; } = [];

    /// <summary>The usual bet by which they were offered.</summary>
    public Dictionary<long, decimal> Stakes { get; set; } = [];

    /// <summary>When the day ends on which they were offered.</summary>
    public Dictionary<long, DateTimeOffset> Days { get; set; } = [];

    public HashSet<string> Served { get; set; } = [];
}
