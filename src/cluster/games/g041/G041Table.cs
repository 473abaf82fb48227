namespace Kavora.Cluster.G041;

/// <summary>Odds are multiples of the bet.</summary>
internal sealed record G041Table
{
    public required MachineFacts Facts { get; init; }

    /// <summary>For each line the row on every reel.</summary>
    public required IReadOnlyList<IReadOnlyList<int>> Lines { get; init; }

    public required IReadOnlyList<SymbolRow> Symbols { get; init; }

    /// <summary>Lanterns and wisps, by their ids, and how often they stand on the first four strips of the base game.</summary>
    public required IReadOnlyDictionary<int, int> FirstReels { get; init; }

    public required IReadOnlyDictionary<int, int> LastReel { get; init; }

    /// <summary>What a red, purple or green panel begins with.</summary>
    public required int FirstWilds { get; init; }

    /// <summary>A red, purple or green panel opens the wheel when it holds so many wilds.</summary>
    public required int MostWilds { get; init; }

    /// <summary>The blue panel throws its wilds at the latest when it holds so many.</summary>
    public required int MostBlueWilds { get; init; }

    public required int GuaranteedOneIn { get; init; }

    /// <summary>How often a thrown wild counts once, twice ...</summary>
    public required IReadOnlyList<int> MultiplierWeights { get; init; }

    public required int Games { get; init; }

    /// <summary>On a slice of wilds the odds are their number.</summary>
    public required IReadOnlyList<WheelSlice> Wheel { get; init; }

    public required IReadOnlyList<WheelSlice> SuperWheel { get; init; }
}
