/*
 * Bundles the settings from which G022Rules builds its strips and plays.
 */
namespace Kavora.Cluster.G022;

internal sealed record G022Table(
    MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, BallRow Balls, FreeGamesRow Free, BrimlockRow Respin, MapRow Map, MatchRow Jackpot);
