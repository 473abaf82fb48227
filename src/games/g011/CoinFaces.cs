namespace Kavora.Games.G011;

/// <summary>Which symbols are coins, and what stands on them.</summary>
internal static class CoinFaces
{
    /// <summary>Is worth nothing, and has the respin played again.</summary>
    public const int PawCoin = 2;

    public static readonly CoinSymbols Kinds = new(Coin: 1, HighCoin: 14, FirstJackpot: 15, FirstFiller: 3, AfterFiller: 13);

    private const int Longest = 4;

    private static readonly AmountTexts Amounts = new(Shorten);

    public static bool CheckIdIsCoin(int id) => id == PawCoin || Kinds.IsCoin(id);

    public static string CheckCoinNumShow(decimal value) => Amounts.Of(value);

    public static decimal WorthOf(Gs.ReelSymbol symbol) => SymbolInfo.Read(symbol.ExtraInfo).Coins("Coins");

    /// <summary>Amounts of two digits and more lose their tenth.</summary>
    private static string Shorten(decimal value)
    {
        string text = GameTool.CheckNumberShow(value, 1, "N1", 1, true);
        return text.Length > Longest && text.IndexOf('.', StringComparison.Ordinal) is >= 2 and var point ? text.Remove(point, 2) : text;
    }
}
