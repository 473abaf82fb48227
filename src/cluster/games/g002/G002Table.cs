/*
 * Holds the figures from which G002Rules builds and runs its game.
 */
namespace Kavora.Cluster.G002;

internal sealed record G002Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, FreeGamesRow Free, MatchRow Jackpot);
