namespace Kavora.Cluster.G014;

internal sealed record G014Table : CoinMapTable
{
    /// <summary>How many gold trains stand together on the strips of the base game, in turn.</summary>
    public required IReadOnlyList<int> Runs { get; init; }

    /// <summary>Weights by symbol id on the outer reels of the free games, and on the joined ones.</summary>
    public required IReadOnlyList<int> Outer { get; init; }

    public required IReadOnlyList<int> Joined { get; init; }

    /// <summary>The super game of each building.</summary>
    public required IReadOnlyList<StationRow> Stations { get; init; }

    public required ClassicRow Classic { get; init; }
}
