namespace Kavora.Client;

/// <summary>Words on the symbols of many machines, in the language of the moment. Jackpots have the same names in all languages.</summary>
public static class SymbolWords
{
    public static string Wild => Wording.Of("slot_wild");

    public static string DoubleWild => Wording.Of("slot_wild_x2");
}
