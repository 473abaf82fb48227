namespace Kavora.Client;

/// <summary>Which symbols of a machine are coins: a low and a high one that are worth what is written on them, and three with jackpots.</summary>
/// <param name="FirstJackpot">The coin of the smallest jackpot; the others follow it.</param>
/// <param name="FirstFiller">Symbols from here to <paramref name="AfterFiller"/> stand on the cells of a respin that hold no coin.</param>
public sealed record CoinSymbols(int Coin, int HighCoin, int FirstJackpot, int FirstFiller, int AfterFiller)
{
    /// <summary>The greatest has no coin.</summary>
    private const int Jackpots = 3;

    public bool IsCoin(int symbol) => symbol == Coin || symbol == HighCoin || JackpotOf(symbol) >= 0;

    /// <summary>What stands on a jackpot coin; none on any other symbol.</summary>
    public string? NameOn(int symbol) => JackpotOf(symbol) is >= 0 and var jackpot ? JackpotNames.All[jackpot] : null;

    /// <summary>Below zero for a symbol that wins none.</summary>
    public int JackpotOf(int symbol) => symbol >= FirstJackpot && symbol < FirstJackpot + Jackpots ? symbol - FirstJackpot : -1;
}
