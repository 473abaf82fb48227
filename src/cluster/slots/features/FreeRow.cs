namespace Kavora.Cluster;

/// <param name="ScatterPays">What the least number of scatters pays, then one more, and so on.</param>
/// <param name="ScatterWeight">How often scatters stand on the strips of free games.</param>
internal sealed record FreeRow(int Scatters, IReadOnlyList<decimal> ScatterPays, int Games, int MoreGames, int ScatterWeight)
{
    /// <summary>What so many scatters pay, in bets.</summary>
    public decimal OddsOf(int scatters) => ScatterPays[Math.Min(scatters - Scatters, ScatterPays.Count - 1)];
}
