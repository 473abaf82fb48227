namespace Kavora.Cluster.G010;

internal sealed record G010Table : CoinMapTable
{
    /// <summary>How many coins stand together on the strips, in turn.</summary>
    public required IReadOnlyList<int> Runs { get; init; }

    /// <summary>How often the wolf stands on the strips of free games.</summary>
    public required int FreeWilds { get; init; }

    /// <summary>What the second and the fourth reel hold in the super free games of each building, as the weights above tell of the others.</summary>
    public required IReadOnlyList<IReadOnlyDictionary<int, int>> Houses { get; init; }

    public required MoonRow Moons { get; init; }

    public required MapWheelRow Wheel { get; init; }
}
