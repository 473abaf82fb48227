namespace Kavora.Cluster.G001;

internal sealed record SuperFreeRow(int Games, int PigWeight, int ManyPigsWeight);
