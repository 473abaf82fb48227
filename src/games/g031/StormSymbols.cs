namespace Kavora.Games.G031;

/// <summary>The symbols that land as lightning and get a power reel.</summary>
internal static class StormSymbols
{
    public const int Surgecoin = 1;
    public const int LowCoin = 2;
    public const int HighCoin = 3;
    public const int FirstPlain = 4;
    public const int LastPlain = 14;

    /// <summary>No symbol of the server: what the special ones look like until their power reel has stopped.</summary>
    public const int Lightning = 15;

    public static bool IsSpecial(int symbol) => symbol is >= Surgecoin and <= HighCoin;

    /// <summary>What a symbol is worth. A Surgecoin has no worth, whatever the server writes on it.</summary>
    public static decimal WorthOf(Text_ReelFace face) => face.m_iReelFaceSymbol == Surgecoin ? 0 : CoinLabels.WorthOf(face.sExtraInfo);

    public static string TextOf(decimal worth) => worth > 0 ? GameTool.ShortCoins(worth) : "";

    /// <summary>A set of symbols with one more after the last: the plain lightning.</summary>
    public static SymbolSet WithLightning(SlotTheme theme, float rowHeight)
    {
        var symbols = new SymbolSet(theme.Symbols(rowHeight), theme.Plates(rowHeight)) { Motions = theme.Motions(), Golden = theme.Golden };
        symbols.Pictures[Lightning] = theme.Symbol("power-face", rowHeight);
        return symbols;
    }
}
