namespace Kavora.Cluster.G018;

/// <param name="Step">The point of the map that starts them; 0 for those of the wagon wheels.</param>
/// <param name="Factors">What a wild can multiply by, each as likely as the others.</param>
/// <param name="LeastWin">So many bets they win together at least.</param>
internal sealed record FreeGamesRow(int Step, int Games, IReadOnlyList<int> Factors, decimal LeastWin = 1);
