namespace Kavora.Cluster.G024;

/// <param name="Clouds">How many storm clouds stand on each strip of the free games.</param>
internal sealed record G024Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, OptionTable Choice, int Clouds, MatchRow Jackpot);
