using System.Globalization;

namespace Kavora.Games.G012;

/// <summary>What a chilli can win, as the server names it, and how it looks.</summary>
public sealed class G012_SpriteStore(Node node, SlotTheme theme) : Component(node)
{
    public const int Coins = 0;

    private const float Drawn = 200;

    private static readonly string[] Kinds = ["Coins", "Mini", "Minor", "Major", "Grand"];

    public static int KindOf(string prizeType) => Array.FindIndex(Kinds, prizeType.Contains);

    /// <summary>Prizes by their kinds, so large.</summary>
    public SymbolSet Prizes(float size)
    {
        var pictures = new Picture[Kinds.Length];
        var plates = new Rect[Kinds.Length];
        float scale = size / Drawn;
        for (int kind = 0; kind < Kinds.Length; kind++)
        {
            var whole = World.Art[theme.Own("prize-" + Kinds[kind].ToLowerInvariant())];
            var bare = whole.Bare;
            pictures[kind] = new Picture(whole.Name, bare.Page, bare.U0, bare.V0, bare.U1, bare.V1, size, size) { AtSpeed = whole.Resized(size, size).AtSpeed };
            var plate = whole.Plate;
            plates[kind] = new Rect((plate.X - Drawn / 2) * scale, (Drawn / 2 - plate.Y - plate.H) * scale, plate.W * scale, plate.H * scale);
        }

        return new SymbolSet(pictures, plates);
    }

    /// <summary>Coins by their amount, a jackpot by its name.</summary>
    public static string TextOf(int kind, string coins) =>
        kind == Coins ? G012_SlotMainGame.CheckCoinNumShow(AmountOf(coins)) : Kinds[kind].ToUpperInvariant();

    /// <summary>A text that is no number is worth nothing.</summary>
    private static decimal AmountOf(string coins) => decimal.TryParse(coins, CultureInfo.InvariantCulture, out decimal amount) ? amount : 0;
}
