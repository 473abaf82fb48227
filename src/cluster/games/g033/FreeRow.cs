namespace Kavora.Cluster.G033;

/// <summary>The free games, with the weights of flowers and wilds on their strips.</summary>
/// <param name="MoreGames">What each full machine adds.</param>
internal sealed record FreeRow(int Games, int MoreGames, int FlowerWeight, int WildWeight);
