namespace Kavora.Cluster.G001;

/// <summary>Odds are multiples of the bet.</summary>
internal sealed record G001Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<int> JackpotWeights,
    IReadOnlyList<decimal> PigOdds,
    IReadOnlyList<int> PigWeights,
    FreeRow Free,
    int Meter,
    WheelRow Wheel,
    SuperFreeRow SuperFree);
