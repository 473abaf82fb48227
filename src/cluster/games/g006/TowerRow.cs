namespace Kavora.Cluster.G006;

/// <param name="Games">The free games that a single tower can give.</param>
/// <param name="WildStack">How many wilds stand on one another in free games.</param>
internal sealed record TowerRow(int Scatters, IReadOnlyList<int> Games, IReadOnlyList<int> GameWeights, int WildStack);
