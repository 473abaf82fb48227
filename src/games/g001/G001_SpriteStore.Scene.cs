/*
 * Fills the store's pictures and motions from the theme while the scene is built. The symbol
 * pictures come first, because the motions are made from the art found under those pictures'
 * names. Booster is static, so the wheel can ask for a booster's picture with only a theme at
 * hand.
 */
namespace Kavora.Games.G001;

public sealed partial class G001_SpriteStore
{
    /// <summary>
    /// The position is the booster's number and both go into the picture's name: Booster(theme, 2)
    /// asks for "booster-2-reel". Reordering the list changes the names asked for, and a number
    /// outside 0 to 4 throws.
    /// </summary>
    private static readonly string[] Boosters = ["free-games", "coins", "reel", "row", "pigs"];

    public G001_SpriteStore(Node node, SlotTheme theme, float rowHeight)
        : base(node)
    {
        var art = theme.World.Art;
        spPiggyCoin = theme.Symbols(rowHeight)[G001_SlotMainGame.Pig];
        spPiggy = theme.Symbol("pig", rowHeight);
        spPiggyBroken = theme.Symbol("pig-broken", rowHeight);
        pigCoinSkeletonData = spPiggyCoin;
        pigCoinAnimatorController = SymbolMotions.Of(art[spPiggyCoin.Name], "special", Dance("pig", "back"));
        pigSymbolSkeletonData = spPiggy;
        pigSymbolAnimatorController = SymbolMotions.Of(art[spPiggy.Name], "special", BreakingSymbol.Burst);
        vecSpBuildingBoosterGetSymbol = [art["kit/check"], art["kit/cross"]];
        // Both fields hold the same list object, so a change made through one shows in the other.
        vecSpWheelBooster = vecSpWheelBooster_Collect = [.. Boosters.Select((_, i) => Booster(theme, i))];
        // The first token name is left out, so index 0 here is the second entry of TokenKit.Names.
        vecSpFlashJpWinSymName = [.. TokenKit.Names.Skip(1).Select(name => art["slot-kit/token-" + name])];
    }

    public static Picture Booster(SlotTheme theme, int booster) =>
        theme.World.Art[theme.Own(FormattableString.Invariant($"booster-{booster}-{Boosters[booster]}"))];

    /// <summary>The free game is won: the pigs jump for joy.</summary>
    private static Clip Dance(string figure, string back) => new(
        G001_WinSymbolSystem.Trigger,
        1.1f,
        true,
        new Track(figure, Moves.Y, (0, 0), (.2f, 22, Ease.Out), (.45f, 0, Ease.In), (.65f, 14, Ease.Out), (.9f, 0, Ease.In)),
        new Track(figure, Moves.Angle, (0, 0), (.2f, 7), (.45f, 0), (.65f, -7), (.9f, 0)),
        new Track(back, Moves.Scale, (0, 1), (.55f, 1.25f), (1.1f, 1)),
        new Track(back, Moves.Angle, (0, 0), (1.1f, 30, Ease.Linear)));
}
