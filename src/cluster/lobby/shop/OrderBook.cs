namespace Kavora.Cluster;

/// <summary>A player's orders: open ones by number, and the store's transactions that were served.</summary>
internal sealed class OrderBook
{
    public long Last { get; set; }

    public Dictionary<long, uint> Open { get; set; } = [];

    public HashSet<string> Served { get; set; } = [];
}
