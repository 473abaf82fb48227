namespace Kavora.Cluster;

/// <summary>The numbers that machines with a wheel and a super wheel have in common. Odds are multiples of the bet.</summary>
internal record LightWheelTable
{
    public required MachineFacts Facts { get; init; }

    /// <summary>For each line the row on every reel.</summary>
    public required IReadOnlyList<IReadOnlyList<int>> Lines { get; init; }

    /// <summary>The lines of the games on six rows.</summary>
    public required IReadOnlyList<IReadOnlyList<int>> TallLines { get; init; }

    public required IReadOnlyList<SymbolRow> Symbols { get; init; }

    /// <summary>Symbols, by their ids, that stand more or less often on the strips of free games.</summary>
    public required IReadOnlyDictionary<int, int> FreeWeights { get; init; }

    public required IReadOnlyList<WheelSlice> Wheel { get; init; }

    public required IReadOnlyList<WheelSlice> SuperWheel { get; init; }
}
