namespace Kavora.Cluster;

/// <summary>The numbers that machines with a coin meter and a map have in common.</summary>
internal record CoinMapTable : RespinTable
{
    /// <summary>The super free games of the buildings; left out where these hold something else.</summary>
    public SuperFreeRow SuperFree { get; init; } = new();

    /// <summary>Symbols that stand on the strips of free games with a weight of their own.</summary>
    public IReadOnlyDictionary<int, int> FreeWeights { get; init; } = new Dictionary<int, int>();

    /// <summary>Symbols that stand on the strips of super free games with a weight of their own: on the first, third and fifth, then on the others.</summary>
    public IReadOnlyList<IReadOnlyDictionary<int, int>> SuperFreeWeights { get; init; } = [];

    /// <summary>How many coins fill the meter.</summary>
    public required int Meter { get; init; }
}
