/*
 * Holds the settings from which G015Rules builds its strips and pays.
 */
namespace Kavora.Cluster.G015;

internal sealed record G015Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, FreeGamesRow Free, MatchRow Jackpot);
