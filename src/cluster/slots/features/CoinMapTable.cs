namespace Kavora.Cluster;

/// <summary>The numbers that machines with a coin meter and a map have in common. Odds are multiples of the bet.</summary>
internal record CoinMapTable
{
    public required MachineFacts Facts { get; init; }

    public required IReadOnlyList<SymbolRow> Symbols { get; init; }

    /// <summary>The plain coin first, jackpot coins last, the smallest first.</summary>
    public required IReadOnlyList<CoinRow> Coins { get; init; }

    public required RespinRow Respin { get; init; }

    public required FreeRow Free { get; init; }

    public required SuperFreeRow SuperFree { get; init; }

    /// <summary>How many coins fill the meter.</summary>
    public required int Meter { get; init; }
}
