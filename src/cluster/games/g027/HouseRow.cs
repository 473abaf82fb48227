namespace Kavora.Cluster.G027;

/// <param name="Step">Its point of the map.</param>
/// <param name="Factors">What the wild reel of its super free games can multiply by.</param>
internal sealed record HouseRow(int Step, IReadOnlyList<int> Factors, IReadOnlyList<int> Weights);
