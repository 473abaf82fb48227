namespace Kavora.Cluster.G011;

/// <summary>A page of houses: what one costs, what those with coins can hold, and the super free games that the last one opens.</summary>
/// <param name="FirstReel">The only symbols there in these games, where all other reels are wild and it alone decides.</param>
internal sealed record PageRow(int Cost, IReadOnlyList<decimal> Odds, int Games, int Sets, IReadOnlyList<int> WildReels, IReadOnlyList<int>? FirstReel = null);
