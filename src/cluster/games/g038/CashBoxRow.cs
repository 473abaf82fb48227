namespace Kavora.Cluster.G038;

/// <param name="OneIn">How rarely a reel of the base game shows a stack of cash boxes.</param>
/// <param name="Symbols">What they hold there.</param>
internal sealed record CashBoxRow(int OneIn, WeightedNumbers Symbols);
