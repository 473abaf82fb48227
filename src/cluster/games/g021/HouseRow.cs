/*
 * Pairs two numbers that one house adds to its reels.
 */
namespace Kavora.Cluster.G021;

internal sealed record HouseRow(int Pumpkins, int Heroines);
