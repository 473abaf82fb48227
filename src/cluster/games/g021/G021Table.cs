namespace Kavora.Cluster.G021;

internal sealed record G021Table : CoinMapTable
{
    /// <summary>How many pumpkins stand together on the strips of the base game, in turn.</summary>
    public required IReadOnlyList<int> Runs { get; init; }

    /// <summary>Weights by symbol id on the outer reels of the free games, and on the joined ones.</summary>
    public required IReadOnlyList<int> Outer { get; init; }

    public required IReadOnlyList<int> Joined { get; init; }

    /// <summary>What the pumpkins of the joined reels are.</summary>
    public required IReadOnlyList<CoinRow> LargeCoins { get; init; }

    /// <summary>What each house adds to every reel of its super free games.</summary>
    public required IReadOnlyList<HouseRow> Houses { get; init; }

    /// <summary>How many pumpkins open each locked row of the respin, the lowest row first.</summary>
    public required IReadOnlyList<int> Locks { get; init; }

    public required MapWheelRow Wheel { get; init; }
}
