namespace Kavora.Cluster.G001;

/// <summary>The numbers of the machine. Odds are multiples of the bet.</summary>
/// <param name="LowBetPigWeights">Pigs that fill no meter carry more, which makes up for a part of the map.</param>
internal sealed record G001Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<int> JackpotWeights,
    IReadOnlyList<decimal> PigOdds,
    IReadOnlyList<int> PigWeights,
    IReadOnlyList<int> LowBetPigWeights,
    FreeRow Free,
    int Meter,
    WheelRow Wheel,
    SuperFreeRow SuperFree);
