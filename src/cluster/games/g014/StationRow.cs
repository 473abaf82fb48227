namespace Kavora.Cluster.G014;

/// <param name="Trains">How many stand on the board at the start, each with an amount.</param>
/// <param name="Arrivals">So many more arrive at least.</param>
/// <param name="Odds">How often each prize is paid at a time.</param>
internal sealed record StationRow(int Trains, int Arrivals, int Odds);
