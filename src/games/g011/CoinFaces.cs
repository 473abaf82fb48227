namespace Kavora.Games.G011;

/// <summary>Which symbols are coins, and what stands on them.</summary>
internal static class CoinFaces
{
    /// <summary>Is worth nothing, and has the respin played again.</summary>
    public const int PawCoin = 2;

    public static readonly CoinSymbols Kinds = new(Coin: 1, HighCoin: 14, FirstJackpot: 15, FirstFiller: 3, AfterFiller: 13);

    public static bool CheckIdIsCoin(int id) => id == PawCoin || Kinds.IsCoin(id);

    public static decimal WorthOf(Gs.ReelSymbol symbol) => SymbolInfo.Read(symbol.ExtraInfo).Coins("Coins");
}
