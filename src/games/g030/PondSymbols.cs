namespace Kavora.Games.G030;

/// <summary>The measures of the reels, and the symbols that mean something.</summary>
internal static class PondSymbols
{
    public const int Reels = 5;
    public const int Rows = 3;

    /// <summary>Hidden faces above the window; as many lie below it.</summary>
    public const int Above = 3;
    public const int Wild = 0;
    public const int FirstClassic = 1;
    public const int FirstPlain = 4;
    public const int LastPlain = 10;
    public const int Pot = 11;

    /// <summary>Symbols that stand still in their frames when they win.</summary>
    public static readonly int[] Special = [Wild, FirstClassic, FirstClassic + 1, FirstClassic + 2];

    public static bool IsClassic(int symbol) => symbol is >= FirstClassic and < FirstPlain;

    /// <summary>The three little machines bear the names of the jackpots from MINOR on.</summary>
    public static string WordOn(int symbol) => symbol == Wild ? SymbolWords.Wild : IsClassic(symbol) ? JackpotNames.All[symbol] : "";
}
