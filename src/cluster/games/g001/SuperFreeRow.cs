namespace Kavora.Cluster.G001;

/// <param name="StripTimes">How many times each symbol's weight stands on a strip.</param>
internal sealed record SuperFreeRow(int Games, int PigWeight, int StripTimes);
