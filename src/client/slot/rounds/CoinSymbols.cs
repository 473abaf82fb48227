namespace Kavora.Client;

/// <summary>Which symbols of a machine are coins. Those from the high one on are coins too, jackpot coins last, the smallest jackpot first.</summary>
/// <param name="FirstFiller">Symbols from here to <paramref name="AfterFiller"/> stand on the cells of a respin that hold no coin.</param>
public sealed record CoinSymbols(int Coin, int HighCoin, int FirstJackpot, int FirstFiller, int AfterFiller)
{
    private static readonly string[] _names = ["MINI", "MINOR", "MAJOR"];

    public bool IsCoin(int symbol) => symbol == Coin || symbol >= HighCoin;

    /// <summary>What stands on a jackpot coin; none on any other symbol.</summary>
    public string? NameOn(int symbol) =>
        symbol >= FirstJackpot && symbol - FirstJackpot < _names.Length ? _names[symbol - FirstJackpot] : null;

    /// <summary>Below zero for a coin that is worth what is written on it.</summary>
    public int JackpotOf(int symbol) => symbol - FirstJackpot;
}
