namespace Kavora.Cluster.G022;

/// <param name="Meter">Blue balls for one step.</param>
/// <param name="Games">The super free games of a building.</param>
/// <param name="Buildings">The points with super free games; each adds a row to the reels, and the last ends the map.</param>
internal sealed record MapRow(int Meter, int Games, IReadOnlyList<int> Buildings);
