namespace Kavora.Cluster;

internal sealed record SuperFreeRow
{
    public int Games { get; init; }

    /// <summary>How many bets the games of each building win together at least.</summary>
    public IReadOnlyList<decimal> LeastWin { get; init; } = [];

    /// <summary>What the wild can multiply by, for each building of the map, and how likely each is.</summary>
    public IReadOnlyList<IReadOnlyList<int>> WildOdds { get; init; } = [];

    public IReadOnlyList<IReadOnlyList<int>> Weights { get; init; } = [];
}
