namespace Kavora.Cluster.G014;

/// <param name="Trains">How many stand on the board at the start.</param>
/// <param name="Odds">How often each prize is paid at a time.</param>
internal sealed record StationRow(int Trains, int Odds);
