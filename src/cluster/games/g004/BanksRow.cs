namespace Kavora.Cluster.G004;

/// <param name="Meter">How many coins open a bank.</param>
/// <param name="CoinOneIn">How seldom a symbol carries a coin.</param>
/// <param name="Coins">What a bank without the key holds.</param>
/// <param name="Keys">What the key of each page wins.</param>
/// <param name="Multipliers">What the tokens of a key are taken times.</param>
internal sealed record BanksRow(int Meter, int CoinOneIn, IReadOnlyList<WheelSlice> Coins, IReadOnlyList<KeyRow> Keys, IReadOnlyList<WheelSlice> Multipliers);
