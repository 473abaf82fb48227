namespace Kavora.Games.G033;

/// <summary>The measures of the reels, and the symbols that mean something.</summary>
internal static class WoodSymbols
{
    public const int Reels = 5;
    public const int Rows = 3;

    /// <summary>Hidden faces above the window; as many lie below it.</summary>
    public const int Above = 3;

    public const int Book = 1;
    public const int Flower = 2;
    public const int Wild = 3;
    public const int LastPlain = 13;
    public const int Skull = 14;
    public const int LevelUp = 15;
    public const int Butterfly = 16;

    public static void Write(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => face.m_txtShowString!.Text = symbol.Id == Wild ? SymbolWords.Wild : "";

    /// <summary>What a prize of the pick bonus looks like.</summary>
    public static int Of(Gs.Prize prize) => prize.CollectSymbol?.SymbolID ?? Butterfly;

    public static string PictureOf(int find) => find switch
    {
        Skull => "g033/skull",
        LevelUp => "g033/level-up",
        _ => "g033/butterfly",
    };
}
