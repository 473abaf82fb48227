namespace Kavora.Games.G003;

/// <summary>The jackpots of the five classic machines, each on a board over its reel.</summary>
public sealed class G003_TopJpManager
{
    internal const float Width = 172;
    internal const float Height = 88;

    /// <summary>The symbol that each machine is named after.</summary>
    internal static readonly int[] Gems = [4, 3, 2, 1, 0];

    private static readonly string[] Names = ["g003_sapphire", "g003_topaz", "g003_emerald", "g003_ruby", "g003_diamond"];

    private readonly G003_TopJpCtrl[] _listJpCtrl;

    public G003_TopJpManager(Node screen, ReelsView view, G003_GameManager hub)
    {
        var row = Row(screen, "jackpot-boards");
        _ = new SortGroup(row);
        _listJpCtrl = [.. Gems.Select((gem, reel) => new G003_TopJpCtrl(row, reel, view.Symbols.Pictures[gem], Names[reel]))];
        hub.gameJpManager = new SlotGameJpManager(row) { list_JpNumAni = [.. _listJpCtrl.Select(board => new NumberAnimation_GameJp_UGUI(board.Amount.Node))] };
    }

    public void UnlockBet(IReadOnlyList<decimal> bets, decimal bet, bool isInit) => JackpotPlate.UnlockBet(_listJpCtrl, bets, bet, isInit);

    public void ShowEffectGetDiamond(int row) => _listJpCtrl[row].EffectGetClassicSpin();

    public bool IsUnlocked(int row) => _listJpCtrl[row].IsUnlocked;

    internal Node BoardOf(int reel) => _listJpCtrl[reel].Node;

    /// <summary>The room over the reels.</summary>
    internal static Node Row(Node screen, string name)
    {
        var row = screen.Box(name, 0, 0, 1, 1);
        return row.OnForm(upright =>
        {
            float scale = 704 / 892f * Growth(row.World);
            row.Put(upright ? new Place(360 - 446 * scale, 552 - Height * scale, 892, Height, scale) : new Place(194, 62, 892, Height));
        });
    }

    internal static float LeftOf(int reel) => reel * (Width + 8);

    /// <summary>The row is long and low, so upright it takes the room that squarer windows have on both sides.</summary>
    private static float Growth(World world) => Math.Min(1.25f, world.Screen.Seen.W / 720);
}
