namespace Kavora.Cluster.G004;

/// <param name="Big">Coins, jackpots, and slices with a tag, which lead to the picks.</param>
/// <param name="Multipliers">What the coins of the big wheel are taken times; a tag turns the big wheel again.</param>
/// <param name="Picks">How many tokens may be picked.</param>
/// <param name="Tokens">What a token holds.</param>
internal sealed record WheelsRow(
    IReadOnlyList<WheelSlice> Big, IReadOnlyList<WheelSlice> Multipliers, IReadOnlyList<WheelSlice> Picks, IReadOnlyList<WheelSlice> Tokens);
