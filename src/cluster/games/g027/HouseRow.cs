namespace Kavora.Cluster.G027;

/// <param name="Step">The point of the map on which the house stands.</param>
/// <param name="Factors">What the wild reel of its super free games can multiply by.</param>
internal sealed record HouseRow(int Step, IReadOnlyList<int> Factors, IReadOnlyList<int> Weights);
