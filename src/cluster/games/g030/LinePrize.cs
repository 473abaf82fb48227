namespace Kavora.Cluster.G030;

/// <summary>A row of the reward table: three of one symbol, or a mix of several.</summary>
internal sealed record LinePrize(IReadOnlyList<int> Symbols, decimal Odds, int Weight);
