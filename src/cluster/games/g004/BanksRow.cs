namespace Kavora.Cluster.G004;

/// <param name="Meter">How many coins open a bank.</param>
/// <param name="CoinOneIn">How seldom a symbol carries a coin.</param>
/// <param name="Picks">What the key of each page wins.</param>
internal sealed record BanksRow(
    int Meter, int CoinOneIn, IReadOnlyList<int> Picks, IReadOnlyList<WheelSlice> Coins, IReadOnlyList<WheelSlice> Tokens, IReadOnlyList<WheelSlice> Multipliers);
