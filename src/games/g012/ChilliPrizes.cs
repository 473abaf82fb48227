namespace Kavora.Games.G012;

/// <summary>What a chilli can win, as the server names it, and how it looks.</summary>
internal static class ChilliPrizes
{
    public const int Coins = 0;

    private const float Drawn = 200;

    private static readonly string[] Kinds = ["Coins", "Mini", "Minor", "Major", "Grand"];

    public static int KindOf(string prizeType) => Array.FindIndex(Kinds, prizeType.Contains);

    /// <summary>Prizes by their kinds, so large.</summary>
    public static SymbolSet Pictures(SlotTheme theme, float size)
    {
        var pictures = new Picture[Kinds.Length];
        var plates = new Rect[Kinds.Length];
        float scale = size / Drawn;
        for (int kind = 0; kind < Kinds.Length; kind++)
        {
            var whole = theme.World.Art[theme.Own("prize-" + Kinds[kind].ToLowerInvariant())];
            pictures[kind] = new Picture(whole.Name, whole.Page, whole.U0, whole.V0, whole.U1, whole.V1, size, size);
            var plate = whole.Plate;
            plates[kind] = new Rect((plate.X - Drawn / 2) * scale, (Drawn / 2 - plate.Y - plate.H) * scale, plate.W * scale, plate.H * scale);
        }

        return new SymbolSet(pictures, plates);
    }

    /// <summary>Coins by their amount, a jackpot by its name.</summary>
    public static string TextOf(int kind, decimal coins) => kind == Coins ? G012_SlotMainGame.CheckCoinNumShow(coins) : Kinds[kind].ToUpperInvariant();
}
