namespace Kavora.Cluster.G015;

/// <param name="Eyes">So many free games fill the meter; the last of them are super free games.</param>
/// <param name="Scarabs">How many stand on each strip of the free games.</param>
/// <param name="AddedScarabs">Super free games have so many more, on all strips together.</param>
internal sealed record FreeGamesRow(int Games, int MoreGames, int Eyes, int Scarabs, int AddedScarabs);
