namespace Kavora.Cluster.G008;

/// <param name="Weights">How often each symbol stands on the strip, by its id.</param>
/// <param name="Coins">The kinds of its coins.</param>
internal sealed record FreeReelRow(IReadOnlyList<int> Weights, IReadOnlyList<CoinRow> Coins);
