/*
 * Gathers the data from which G038Rules lays its strips, draws its stacks and feeds its base
 * class.
 */
namespace Kavora.Cluster.G038;

internal sealed record G038Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, OptionTable Choice, CashBoxRow Boxes, MatchRow Jackpot);
