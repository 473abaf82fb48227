namespace Kavora.Cluster;

/// <summary>The numbers that machines with a coin meter and a map have in common.</summary>
internal record CoinMapTable : RespinTable
{
    public required SuperFreeRow SuperFree { get; init; }

    /// <summary>How many coins fill the meter.</summary>
    public required int Meter { get; init; }

    /// <summary>Free games and super free games win at least so many bets, and always something.</summary>
    public decimal LeastWin { get; init; }
}
