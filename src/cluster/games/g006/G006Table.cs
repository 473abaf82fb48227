namespace Kavora.Cluster.G006;

/// <summary>Pays are multiples of the bet for each way.</summary>
/// <param name="JackpotWheel">The wheel whose values are jackpots, 0 the smallest.</param>
internal sealed record G006Table(
    MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, TowerRow Free, TotemRow Respin, SegmentRow JackpotWheel, SegmentRow OddsWheel);
