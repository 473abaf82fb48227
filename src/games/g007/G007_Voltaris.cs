/*
 * Plays the respin on a reel group of its own, which is shown in place of the main reels. Intro
 * sets the board up inside the passage, Restore does the same without one, and both end in
 * TakeStage, which writes the count, the sign and the hub's flags. From then on ReelsTurn takes
 * one round off as the reels start, and ShowResult replaces that guess with the server's number if
 * another respin follows.
 */
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The respin: coins stay on their cells, all other cells turn again.</summary>
public sealed partial class G007_Voltaris : CoinRespin
{
    public G007_GameManager g007_gameManager;

    [Scene] public Node voltarisReelGroup = null!;
    [Scene] public Node mainReelGroup = null!;
    [Scene] public Text_ReelMgr_Voltaris voltarisReelMgr = null!;

    /// <summary>
    /// ShowRounds writes this together with the sign; a value set past it would leave the sign on
    /// the old number.
    /// </summary>
    public int iCurrentRemainingTimes;

    private readonly SpinsLeftSign _sign;

    protected override G007_GameManager Hub => g007_gameManager;

    protected override Text_ReelMgr_Voltaris Cells => voltarisReelMgr;

    protected override IReadOnlyList<RespinCoin> Coins => Hub.voltarisCoinGroup.listCoinAni;

    protected override CoinLabels Labels => Hub.Labels;

    /// <summary>The spin that won the respin shows its own wins after it.</summary>
    protected override Exit Exit => Exit.ShowResult;

    protected override G007_GameData Data => Hub.gameData;

    protected override bool IsSpinPressHeard => false;

    /// <summary>A player who comes back goes on with the next round.</summary>
    public void VoltarisRecover()
    {
        Hub.FreezeJackpots();
        Begin(Phase.Play);
    }

    /// <summary>A player who comes back after the last round finds the board with the win.</summary>
    public void VoltarisCollectRecover()
    {
        Begin(Phase.Collect);
        SetWin(Data.decCollectGameWin);
        Bar.SetWinImmediately(Data.decTotalWinNum + iWin);
        // TakeStage sets this flag to false, so a TakeStage that ran after this line would undo
        // it.
        Hub.bVoltarisCollectedCanShowWin = true;
    }

    public void VoltarisWheelShow() => ShowBoard(true);

    public void VoltarisWheelHide() => ShowBoard(false);

    public void SetFreeSpinsRemainingNum(long n) => _sign.Show(n);

    /// <summary>
    /// The reel number is also the index into Coins, so each reel here is a single cell. The state
    /// of the coin is read before the base call, because afterwards a new coin looks the same as
    /// one that already lay there.
    /// </summary>
    public override void ReelStopOverCB(int iReelNum)
    {
        bool wasLocked = Coins[iReelNum].goCoin.Active;
        base.ReelStopOverCB(iReelNum);
        if (!wasLocked && Coins[iReelNum].goCoin.Active)
        {
            Hub.soundSystem.Play(SE.G007_SE_SorbelinBurst);
        }
    }

    protected override void OnCreated()
    {
        VoltarisWheelHide();
        voltarisWinBar.Active = false;
    }

    protected override IEnumerator<Wait> Intro()
    {
        VoltarisBaseSet();
        yield return Wait.For(Hub.panelManager.VoltarisStart.ShowsBest(Hub.Labels, Data.currentScreenTable).Ask(untilGone: false));
        yield return Wait.For(Hub.Stage.PassageTo(SlotStage.Respin).Play(() =>
        {
            Hub.soundSystem.KeepPlaying(BG.G007_BGM_Voltaris);
            VoltarisWheelShow();
            SetCells(false);
            LockAll(false);
            TakeStage(FirstRounds);
            Hub.soundSystem.Play(SE.G007_SE_SorbelinBurst);
        }));
    }

    protected override void Restore()
    {
        // False only if the respin is won but not yet turned: current game base and next game
        // respin gives false, and the board starts with FirstRounds. If the current game is the
        // respin, or the next one is another game, the server's count is used.
        bool hasSpun = Data.currentGameType == GameType || Data.nextGameType != GameType;
        VoltarisBaseSet();
        SetCells(hasSpun);
        LockAll(true);
        VoltarisWheelShow();
        TakeStage(hasSpun ? Data.extraInfo.VoltarisRemainRound : FirstRounds);
    }

    protected override void SpinOffered() => Hub.soundSystem.KeepPlaying(BG.G007_BGM_Voltaris, 0);

    protected override void ReelsTurn()
    {
        ShowRounds(iCurrentRemainingTimes - 1);
        Hub.soundSystem.Play(SE.G005_SE_FeatureSpin);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        if (Data.nextGameType == GameType)
        {
            ShowRounds(Data.extraInfo.VoltarisRemainRound);
            // ReelsTurn has just lowered the count, so finding it at FirstRounds again means that
            // the server has filled it up.
            if (iCurrentRemainingTimes == FirstRounds)
            {
                Hub.soundSystem.Play(SE.G007_SE_RespinAddGames);
            }
        }

        yield return 1;
    }

    private void TakeStage(int rounds)
    {
        ShowRounds(rounds);
        Hub.ShowSpinsLeft(true);
        (Hub.bInVoltarisGame, Hub.bVoltarisCollectedCanShowWin) = (true, false);
    }

    private void ShowBoard(bool isRespin)
    {
        voltarisReelGroup.Active = isRespin;
        mainReelGroup.Active = !isRespin;
        // Going back depends on bInFreeGame, so that flag must still tell the truth when the board
        // is hidden.
        Hub.Stage.GoTo(isRespin ? GameType : Hub.bInFreeGame ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase);
    }

    private void ShowRounds(int left)
    {
        iCurrentRemainingTimes = left;
        SetFreeSpinsRemainingNum(left);
    }
}
