namespace Kavora.Cluster.G020;

/// <summary>Odds are multiples of the bet.</summary>
/// <param name="Wheels">The four wheels and then the super wheel; a tag leads to the next.</param>
internal sealed record G020Table(
    MachineFacts Facts,
    IReadOnlyList<IReadOnlyList<int>> Lines,
    IReadOnlyList<SymbolRow> Symbols,
    FreeGamesRow Free,
    IReadOnlyList<IReadOnlyList<WheelSlice>> Wheels);
