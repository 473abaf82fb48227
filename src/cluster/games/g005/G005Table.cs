namespace Kavora.Cluster.G005;

internal sealed record G005Table : CoinMapTable
{
    /// <summary>How often the tiger stands on the strips of free games.</summary>
    public required int FreeWilds { get; init; }

    /// <summary>Symbols that stand on the strips of super free games with a weight of their own.</summary>
    public required IReadOnlyDictionary<int, int> SuperFreeWeights { get; init; }

    public required ClassicRow Classic { get; init; }
}
