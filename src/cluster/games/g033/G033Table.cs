/*
 * Holds the fixed settings from which G033Rules builds its strips, line pays, wheel and bonuses.
 */
namespace Kavora.Cluster.G033;

internal sealed record G033Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<IReadOnlyList<int>> Lines,
    IReadOnlyList<WheelSlice> Wheel,
    int LowBetWildWeight,
    FreeRow Free,
    LetterRow Letters,
    LadderRow Ladder);
