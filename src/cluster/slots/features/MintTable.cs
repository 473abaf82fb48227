namespace Kavora.Cluster;

/// <summary>The numbers that machines with a respin that locks coins have in common. Odds are multiples of the bet.</summary>
internal record MintTable
{
    public required MachineFacts Facts { get; init; }

    public required IReadOnlyList<SymbolRow> Symbols { get; init; }

    /// <summary>The kinds of coins, the plain one first; among the jackpot coins the smallest first.</summary>
    public required IReadOnlyList<CoinRow> Coins { get; init; }

    public required RespinRow Respin { get; init; }
}
