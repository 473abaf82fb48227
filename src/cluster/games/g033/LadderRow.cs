namespace Kavora.Cluster.G033;

/// <summary>The pick bonus: its rungs from the lowest on, how often a butterfly lands on each, and what lies under the mushrooms.</summary>
internal sealed record LadderRow(IReadOnlyList<decimal> Odds, IReadOnlyList<int> Weights, int Skulls, int LevelUps, int Butterflies);
