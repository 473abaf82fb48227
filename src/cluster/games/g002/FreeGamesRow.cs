namespace Kavora.Cluster.G002;

/// <param name="WildWeight">How often sun coins stand on the strips of free games.</param>
internal sealed record FreeGamesRow(int Games, int MoreGames, int WildWeight);
