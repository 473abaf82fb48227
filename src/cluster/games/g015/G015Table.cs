namespace Kavora.Cluster.G015;

/// <summary>The numbers of the machine.</summary>
internal sealed record G015Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, FreeGamesRow Free, MatchRow Jackpot);
