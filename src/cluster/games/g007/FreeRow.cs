namespace Kavora.Cluster.G007;

/// <param name="ScatterPays">What the least number of scatters pays, then one more, and so on.</param>
internal sealed record FreeRow(
    int Scatters,
    IReadOnlyList<decimal> ScatterPays,
    int Games,
    int MoreGames,
    int BurstWeight,
    int ScatterWeight);
