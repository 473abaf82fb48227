namespace Kavora.Cluster.G001;

/// <param name="PigWeights">How often pigs stand on the strips of each building.</param>
/// <param name="StripTimes">How many times each symbol's weight stands on a strip.</param>
internal sealed record SuperFreeRow(int Games, IReadOnlyList<int> PigWeights, int StripTimes);
