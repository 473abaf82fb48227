namespace Kavora.Cluster.G022;

/// <param name="Meter">Blue balls for one step.</param>
/// <param name="Games">The super free games of a building.</param>
/// <param name="Balls">How often violet balls stand on the strips of each building.</param>
/// <param name="Weights">Other symbols that stand on their strips with a weight of their own: on the first, third and fifth, then on the others.</param>
/// <param name="Buildings">The points with super free games; each adds a row to the reels, and the last ends the map.</param>
internal sealed record MapRow(int Meter, int Games, IReadOnlyList<int> Balls, IReadOnlyList<IReadOnlyDictionary<int, int>> Weights, IReadOnlyList<int> Buildings);
