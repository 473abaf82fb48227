namespace Kavora.Cluster.G002;

/// <summary>The numbers of the machine.</summary>
internal sealed record G002Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, FreeGamesRow Free, MatchRow Jackpot);
