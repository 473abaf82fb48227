namespace Kavora.Cluster.G031;

internal sealed record G031Table : MintTable
{
    /// <summary>What lands in the respin.</summary>
    public required IReadOnlyList<CoinRow> RespinCoins { get; init; }

    /// <summary>How many bets the coins of a respin are worth at least.</summary>
    public required decimal LeastWin { get; init; }

    /// <summary>How seldom a coin falls into a cell of MINI and of MINOR in each round, beside those that land anywhere.</summary>
    public required IReadOnlyList<int> FallsOneIn { get; init; }
}
