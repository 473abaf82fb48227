namespace Kavora.Cluster.G001;

/// <summary>How many pigs start the free game, its length, and the odds of 0, 1, 2 ... more games in a spin.</summary>
internal sealed record FreeRow(int Pigs, int Games, int PigWeight, IReadOnlyList<int> ExtraWeights);
