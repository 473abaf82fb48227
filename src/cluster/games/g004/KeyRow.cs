namespace Kavora.Cluster.G004;

/// <param name="Picks">How many tokens may be picked.</param>
/// <param name="Tokens">What a token holds.</param>
internal sealed record KeyRow(int Picks, IReadOnlyList<WheelSlice> Tokens);
