namespace Kavora.Cluster;

/// <summary>A symbol of a machine: how often it stands on a strip and what 1, 2, 3 ... of it pay, in bets.</summary>
internal sealed record SymbolRow(int Id, string Name, int Weight, IReadOnlyList<decimal>? Pays = null);
