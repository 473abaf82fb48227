/*
 * Runs the respin from its entry to its last round. Intro, with board and passage, and Restore,
 * without them, both end in PutUp, which sets cells, signs, lock and music. Each spin then passes
 * through ReelsTurn, ReelStopOverCB and ShowResult. They share the rounds left in
 * Data.voltarisRemainingTimes, while Hub.bInFreeGame decides which cells are open and how many
 * coins count as many.
 */
using Music = Kavora.Games.G008.G008_SoundSystem.Music;
using Sound = Kavora.Games.G008.G008_SoundSystem.Sound;

namespace Kavora.Games.G008;

/// <summary>The respin: coins stay on their cells, all other cells turn again. In the free games only the outer columns belong to it.</summary>
public sealed partial class G008_Voltaris : CoinRespin
{
    private const int LastColumn = 4;

    /// <summary>How many coins bring the faster music: at the start, when they land, and in the free games.</summary>
    private const int ManyAtStart = 11;
    private const int ManyLanded = 13;
    private const int ManyInFree = 5;

    public G008_GameManager g008gm;

    [Scene] public G008_VoltarisUICtrl vtxUICtrl = null!;
    [Scene] public Text_ReelMgr_Voltaris reelMgr = null!;

    /// <summary>Coins on the board.</summary>
    public int vtxSymbolCount => Coins.Count(coin => coin.goCoin.Active);

    /// <summary>What the large coin of the free games is worth.</summary>
    public decimal inFreePrize => Hub.freeGame.LargeWorth;

    protected override G008_GameManager Hub => g008gm;

    protected override bool IsStopPressHeard => false;

    protected override Text_ReelMgr_Voltaris Cells => reelMgr;

    protected override IReadOnlyList<RespinCoin> Coins => vtxUICtrl.voltarisSymbolGroup.vtxSymbolList;

    protected override CoinLabels Labels => Hub.Labels;

    protected override G008_SlotMainGame Game => (G008_SlotMainGame)base.Game;

    protected override G008_GameData Data => Hub.gameData;

    private G008_SoundSystem Sounds => Hub.soundSys;

    private G008_UICtrl Screen => Hub.mainUICtrl;

    private bool IsFull => vtxSymbolCount >= ManyAtStart || IsFullInFree;

    /// <summary>
    /// Only the two outer columns are open in the free games, 6 cells in all, so 5 coins are
    /// already many.
    /// </summary>
    private bool IsFullInFree => Hub.bInFreeGame && vtxSymbolCount >= ManyInFree;

    /// <summary>Goes on with the next spin, or with the coins' count, without board and passage.</summary>
    public void VoltarisRecover() => Begin(Phase.Play);

    public override void ReelStopOverCB(int iReelNum)
    {
        // The base call may lock new coins, so the count is taken on both sides of it; only a rise
        // plays the landing sound.
        int before = vtxSymbolCount;
        base.ReelStopOverCB(iReelNum);
        if (vtxSymbolCount > before)
        {
            Sounds.Play(Sound.VTXSymbolAppear);
        }

        if (vtxSymbolCount >= ManyLanded || IsFullInFree)
        {
            Sounds.KeepPlaying(Music.Voltaris2);
        }
    }

    protected override void OnCreated() => _cells.Node.Active = false;

    /// <summary>
    /// In the free games this opens cells 0 to 2 and 12 to 14.
    /// </summary>
    protected override bool IsOpen(int cell) => !Hub.bInFreeGame || cell / G008_SlotMainGame.VisibleRows is 0 or LastColumn;

    /// <summary>The free games have one screen for the joined reels.</summary>
    protected override int ScreenOf(int column) => Hub.bInFreeGame ? column / 2 : column;

    /// <summary>
    /// The spin is taken off as the reels start: with 3 left the sign shows 2, until ShowResult
    /// puts the result's own number there.
    /// </summary>
    protected override void ReelsTurn() => ShowRounds(Data.voltarisRemainingTimes - 1);

    protected override IEnumerator<Wait> ShowResult()
    {
        bool goesOn = Data.nextGameType == GameType;
        if (goesOn)
        {
            ShowRounds(Data.extraInfo.VoltarisRemainRound);
            // Needs ShowRounds first, since the sign shows the number stored there. With 0 left it
            // tells of completion instead.
            vtxUICtrl.SetMsgState(Data.voltarisRemainingTimes != 0, Data.voltarisRemainingTimes == 0, false);
            // Being back at the full number means that the rounds were reset, which gets its own
            // effect and sound.
            if (Data.voltarisRemainingTimes == FirstRounds)
            {
                vtxUICtrl.retriggerEfx.Play();
                Sounds.Play(Sound.VTXResetTimes);
            }
        }

        vtxUICtrl.ShowMsg(goesOn);
        yield return 1;
    }

    protected override IEnumerator<Wait> Intro()
    {
        VoltarisBaseSet();
        Sounds.Stop(Hub.bInFreeGame ? Music.FreeGame : Music.BaseGame);
        yield return Wait.For(Screen.enterVTXBoard.ShowsBest(Labels, Data.currentScreenTable).Ask(untilGone: false));
        Hub.IsInVoltaris = true;
        // The wins are cleared and the cells put up inside the callback, so the passage covers the
        // change.
        yield return Wait.For(Screen.VTXTrans.Play(() =>
        {
            Hub.winSymbolAniSystem.WinSymbolInit();
            PutUp(false, FirstRounds);
        }));
    }

    protected override void Restore()
    {
        Hub.IsInVoltaris = true;
        VoltarisBaseSet();
        // If the last result was not a respin, the feature was won but not yet played, so it
        // starts with the full rounds, as in Intro.
        bool hasSpun = Data.currentGameType == GameType;
        PutUp(hasSpun, hasSpun ? Data.extraInfo.VoltarisRemainRound : FirstRounds);
    }

    /// <summary>
    /// Writes the number back into Data too, because the next ReelsTurn counts down from there.
    /// </summary>
    private void ShowRounds(int left)
    {
        Data.voltarisRemainingTimes = left;
        vtxUICtrl.SetRemainTimes(left);
    }

    private void PutUp(bool hasSpun, int rounds)
    {
        SetCells(hasSpun);
        vtxUICtrl.SetMsgState(init: true, complete: false, score: false);
        ShowRounds(rounds);
        vtxUICtrl.ShowMsg(true);
        LockAll(true);
        ShowBoard(true);
        // IsFull counts the coins that are active, so the music can be chosen only after SetCells.
        Sounds.KeepPlaying(IsFull ? Music.Voltaris2 : Music.Voltaris);
    }
}
