namespace Kavora.Cluster.G022;

/// <param name="BallWeight">How often violet balls stand on the strips of free games.</param>
internal sealed record FreeGamesRow(int Games, int MoreGames, int BallWeight, int GrandOneIn);
