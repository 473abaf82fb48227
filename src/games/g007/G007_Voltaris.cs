using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The respin: coins stay on their cells, all other cells turn again.</summary>
public sealed partial class G007_Voltaris : CoinRespin
{
    public G007_GameManager g007_gameManager;

    [Scene] public Node voltarisReelGroup = null!;
    [Scene] public Node mainReelGroup = null!;
    [Scene] public Text_ReelMgr_Voltaris voltarisReelMgr = null!;

    public int iCurrentRemainingTimes;

    private readonly SpinsLeftSign _sign;

    public static G007_Voltaris Instance => Only<G007_Voltaris>.Instance;

    public G007_CoinMeterBar coinMeterBar => g007_gameManager.coinMeterBar;

    public Node freeSpinsRemaining => g007_gameManager.FreeSpinsRemaining;

    public Node twoGroup => _sign.Many;

    public Label twoGroupNum => _sign.Number;

    public Node oneGroup => _sign.One;

    public Node completedGroup => _sign.Completed;

    protected override G007_GameManager Hub => g007_gameManager;

    protected override Text_ReelMgr_Voltaris Cells => voltarisReelMgr;

    protected override IReadOnlyList<RespinCoin> Coins => g007_gameManager.voltarisCoinGroup.listCoinAni;

    protected override CoinSymbols Symbols => G007_SlotMainGame.CoinKinds;

    private static G007_SlotMainGame Main => G007_SlotMainGame.Instance;

    protected override G007_GameData Data => g007_gameManager.gameData;

    public void VoltarisWheelShow() => ShowBoard(true);

    public void VoltarisWheelHide() => ShowBoard(false);

    public void SetFreeSpinsRemainingNum(long n) => _sign.Show(n);

    public override void WaitShowSpecialStartCB() => g007_gameManager.panelManager.VoltarisStart.Show();

    public override bool PassWaitSpecialStartCB() => g007_gameManager.panelManager.VoltarisStart is { IsOpen: false } or { IsAnswered: true };

    public override void WaitSpecialStartCB()
    {
        Run(VoltarisStart());
        g007_gameManager.soundSystem.Keep(BG.G007_BGM_Voltaris);
    }

    public override bool PassWaitSpecialPlayingCB() => bVoltarisFinished;

    public override void WaitSpecialFinishCB() => Run(WaitShowWin());

    public override bool PassWaitSpecialCollectClickedCB() => g007_gameManager.panelManager.VoltarisCollect.TakePress();

    public override void WaitSpecialCollectClickedCB() => Run(VoltarisStateFinish());

    public override void ReelStopOverCB(int iReelNum)
    {
        bool wasLocked = Coins[iReelNum].goCoin.Active;
        base.ReelStopOverCB(iReelNum);
        if (!wasLocked && Coins[iReelNum].goCoin.Active)
        {
            g007_gameManager.soundSystem.Play(SE.G007_SE_SorbelinBurst);
        }
    }

    /// <summary>Takes a running respin up again.</summary>
    public void VoltarisRecover()
    {
        VoltarisBaseSet();
        Bar.SetBtnState(SpinBtnState.OnlySpin);
        SetCells(Data.currentGameType == Gs.EnumGameType.GameVoltaris);
        SetVoltarisUI();
        StartSpins();
    }

    /// <summary>Puts coins and count of a saved round in place.</summary>
    public void SetVoltarisUI()
    {
        LockAll(true);
        VoltarisWheelShow();
        coinMeterBar.Node.Active = false;
        ShowRounds(Data.reConnectInfo?.G007ExtraInfo.VoltarisRemainRound ?? FirstRounds);
        freeSpinsRemaining.Active = true;
    }

    protected override void OnCreated()
    {
        Only<G007_Voltaris>.Enter(this);
        VoltarisWheelHide();
        voltarisWinBar.Active = false;
    }

    protected override void SpinOffered() => g007_gameManager.soundSystem.Keep(BG.G007_BGM_Voltaris);

    protected override void SpinTaken()
    {
        ShowRounds(iCurrentRemainingTimes - 1);
        g007_gameManager.soundSystem.Play(SE.G005_SE_FeatureSpin);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        if (Data.nextGameType == Kind)
        {
            ShowRounds(Data.extraInfo.VoltarisRemainRound);
            if (iCurrentRemainingTimes == FirstRounds)
            {
                g007_gameManager.soundSystem.Play(SE.G007_SE_RespinAddGames);
            }
        }

        yield return Seconds(1);
    }

    private void ShowBoard(bool isRespin)
    {
        voltarisReelGroup.Active = isRespin;
        mainReelGroup.Active = !isRespin;
    }

    private void ShowRounds(int left)
    {
        iCurrentRemainingTimes = left;
        SetFreeSpinsRemainingNum(left);
    }

    private void StartSpins()
    {
        Now = Step.WaitStart;
        Main.bPassWaitVoltarisStart = true;
        g007_gameManager.bInVoltarisGame = true;
        g007_gameManager.bVoltarisCollectedCanShowWin = false;
    }

    private IEnumerator<Wait> VoltarisStart()
    {
        VoltarisWheelShow();
        SetCells(false);
        if (LockAll(false) > 0)
        {
            g007_gameManager.soundSystem.Play(SE.G007_SE_SorbelinBurst);
        }

        yield return g007_gameManager.panelManager.VoltarisStart.Close();
        coinMeterBar.Node.Active = false;
        ShowRounds(FirstRounds);
        freeSpinsRemaining.Active = true;
        iWin = 0;
        StartSpins();
    }
}
