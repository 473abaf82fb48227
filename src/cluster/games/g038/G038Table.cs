namespace Kavora.Cluster.G038;

/// <summary>The numbers of the machine.</summary>
internal sealed record G038Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, OptionTable Choice, CashBoxRow Boxes, MatchRow Jackpot);
