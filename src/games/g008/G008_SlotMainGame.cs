/*
 * Leads from the base game into the free games or the respin, and back into a game that was under
 * way. LeadTo picks the sequence for a won feature, which clears the wins, sounds the alarm and
 * hands over with the feature's Begin. WaysBack resumes instead, through the recover methods,
 * without that show.
 */
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G008;

/// <summary>The base game: spins with suspense, the way into features and back.</summary>
public sealed partial class G008_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 0;
    public const int Coin = 1;
    public const int FirstJackpotCoin = 12;
    public const int HighCoin = 15;
    /// <summary>
    /// Two faces lie before the visible ones, so rows 0 to 2 are the faces 2, 3 and 4 of a reel.
    /// </summary>
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = 3;

    public G008_GameManager g008gm;

    protected override bool HasWins => Data.HasWinsBeside(Scatter);

    protected override G008_GameManager Hub => g008gm;

    protected override WayBack[] WaysBack =>
    [
        new(GameVoltaris, null, null, ResumeRespin),
        new(null, null, GameVoltaris, ResumeRespin, When: () => Data.collectGameType != CollectNone),
        new(GameFree, null, null, Hub.freeGame.FreeGameRecover),
        new(GameBase, null, GameVoltaris, Hub.freeGame.FreeGameRecover, When: () => IsInFree),
        new(GameBase, null, GameFree, Hub.freeGame.FreeGameRecover),
    ];

    private new G008_GameData Data => Hub.gameData;

    /// <summary>The last spin was a free game, or one of a respin in them: both tell of three reels. A count may be that of earlier games.</summary>
    private bool IsInFree => Data.currentScreenTable?.Screens.Count == Hub.freeGame.reelMgr.Count;

    /// <summary>
    /// A further feature with reels of its own has to be excluded here too, as any type not named
    /// counts as the main reels'.
    /// </summary>
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is not (GameFree or GameVoltaris);

    /// <summary>The bar's short count ends with the sound of any other.</summary>
    protected override void EndBigWin(Action bringMusicBack)
    {
        base.EndBigWin(bringMusicBack);
        Cues.CountEnd!.Play();
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameFree => LeaveForFree(),
        GameVoltaris => LeaveForRespin(),
        _ => base.LeadTo(feature),
    };

    private IEnumerator<Wait> LeaveForFree()
    {
        var wins = Hub.winSymbolAniSystem;
        yield return Wait.For(PauseAndClearWins());
        // Set before the two scatter shows, which both read it. Without a trigger it is null, and
        // ScatterLoop then plays nothing.
        wins.showWinFace = Data.TriggerOf(GameBase)?.HitWinTable;
        wins.ScatterEnterShow();
        SoundAlarm();
        yield return .86f;
        wins.ScatterLoop();
        yield return 1.14f;
        wins.WinSymbolInit();
        Hub.freeGame.Begin();
    }

    private IEnumerator<Wait> LeaveForRespin()
    {
        yield return Wait.For(PauseAndClearWins());
        SoundAlarm();
        yield return .5f;
        Hub.FreezeJackpots();
        yield return 1;
        Hub.voltaris.Begin();
    }

    private void ResumeRespin()
    {
        // For a respin won in the free games, those come back first, and the respin is laid over
        // them.
        if (IsInFree)
        {
            Hub.freeGame.ReturnToStage();
        }

        // LeaveForRespin is skipped on this way, so the jackpots are frozen here; Collect restarts
        // them.
        Hub.FreezeJackpots();
        Hub.voltaris.VoltarisRecover();
    }
}
