namespace Kavora.Cluster.G011;

/// <summary>A page of houses: what one costs, what those with coins can hold, and the super free games that the last one opens.</summary>
/// <param name="FirstReel">The only symbols there in these games, with their weights, where all other reels are wild and it alone decides.</param>
internal sealed record PageRow(int Cost, IReadOnlyList<decimal> Odds, int Games, int Sets, IReadOnlyList<int> WildReels, IReadOnlyDictionary<int, int>? FirstReel = null);
