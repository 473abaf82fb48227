namespace Kavora.Games.G041;

/// <summary>The colours of lanterns, wisps, wilds and panels. A lantern's id is its colour.</summary>
public static class Colours
{
    public const int Blue = 1;
    public const int Red = 2;
    public const int Green = 4;
    public const int Gold = 5;

    /// <summary>Added to a colour, they give the id of its wisp and of its wild.</summary>
    public const int ToWisp = 4;
    public const int ToWild = 8;

    public static readonly int[] Lanterns = [1, 2, 3, 4];

    public static bool IsWisp(int symbol) => symbol - ToWisp is >= Blue and <= Green;

    public static bool IsWild(int symbol) => symbol - ToWild is >= Blue and <= Gold;

    /// <summary>The machine's picture of this kind in a colour.</summary>
    public static string Own(this SlotTheme theme, string kind, int colour) => theme.Own(FormattableString.Invariant($"{kind}-{colour}"));
}
