/*
 * Holds the numbers G030Rules plays by; Free, Mega and Super share one shape, so one routine
 * serves them.
 */
namespace Kavora.Cluster.G030;

internal sealed record G030Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<IReadOnlyList<int>> Lines,
    PotRow Pots,
    LightRow Lights,
    GrowthRow Free,
    GrowthRow Mega,
    GrowthRow Super,
    ClassicTable Classic);
