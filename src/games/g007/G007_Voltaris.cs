using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The respin: coins stay on their cells, all other cells turn again.</summary>
public sealed partial class G007_Voltaris : SpinLoop, ISpecialGameInterface
{
    private const int FirstRounds = 3;
    private const int FirstFiller = 4;
    private const int AfterFiller = 14;

    public G007_GameManager g007_gameManager;

    [Scene]
    public Node voltarisReelGroup = null!;

    [Scene]
    public Node mainReelGroup = null!;

    [Scene]
    public Text_ReelMgr_Voltaris voltarisReelMgr = null!;

    public int iCurrentRemainingTimes;

    /// <summary>The face of a cell that is seen.</summary>
    public int iVoltarisFacePos = 1;

    public bool bVoltarisFinished;
    public bool bBtnVoltarisStartClick;
    public bool bBtnVoltarisCollectClick;

    private readonly SpinsLeftSign _sign;

    public enum VoltarisState
    {
        None = 0,
        WaitStart = 1,
        WaitSpin = 2,
        WaitStop = 3,
        ShowResult = 4,
        CheckState = 5,
        WaitFinish = 6,
    }

    public static G007_Voltaris Instance => Only<G007_Voltaris>.Instance;

    /// <summary>The respin shows no win between its rounds.</summary>
    public VoltarisState voltarisState => Now > Step.ShowResult ? (VoltarisState)(Now - 1) : (VoltarisState)Now;

    public G007_CoinMeterBar coinMeterBar => g007_gameManager.coinMeterBar;

    public Node freeSpinsRemaining => g007_gameManager.FreeSpinsRemaining;

    public Node twoGroup => _sign.Many;

    public Label twoGroupNum => _sign.Number;

    public Node oneGroup => _sign.One;

    public Node completedGroup => _sign.Completed;

    protected override RoundHub Hub => g007_gameManager;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameVoltaris;

    private static G007_SlotMainGame Main => G007_SlotMainGame.Instance;

    private new G007_GameData Data => g007_gameManager.gameData;

    private List<G007_VoltarisCoin> Coins => g007_gameManager.voltarisCoinGroup.listCoinAni;

    /// <summary>Each cell lands on its symbol, or on anything that is no coin.</summary>
    public void SetResponseResult(Gs.APISpinResponse result)
    {
        for (int cell = 0; cell < G007_SlotMainGame.Cells; cell++)
        {
            ReelOf(cell).m_vecReelResultSymbol = Column(SymbolOf(result.CurrReelScreenTable, cell, 0));
        }
    }

    public void VoltarisBaseSet()
    {
        SetSpecialCB();
        SetReelTape();
        SetReelCB();
        SetBottomBarBtnCB();
    }

    public void SetSpecialCB() => Main.slotStateBase.SetSpecialCB(this);

    public void VoltarisWheelShow() => ShowBoard(true);

    public void VoltarisWheelHide() => ShowBoard(false);

    public void SetFreeSpinsRemainingNum(long n) => _sign.Show(n);

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB()
    {
        g007_gameManager.panelManager.ShowVoltarisStart();
        g007_gameManager.soundSystem.Play(SE.G007_LSE_VoltarisIntro);
    }

    public bool PassWaitSpecialStartCB() => bBtnVoltarisStartClick;

    public void WaitSpecialStartCB()
    {
        bBtnVoltarisStartClick = false;
        Run(VoltarisStart());
        g007_gameManager.soundSystem.Keep(BG.G007_BGM_Voltaris);
    }

    public bool PassWaitSpecialPlayingCB() => bVoltarisFinished;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => true;

    public void WaitSpecialFinishCB() => Run(WaitShowWin());

    public bool PassWaitSpecialCollectClickedCB() => bBtnVoltarisCollectClick && g007_gameManager.gameNetworkBase.bReceiveCollectResponse;

    public void WaitSpecialCollectClickedCB() => Run(VoltarisStateFinish());

    /// <summary>A coin that has come to rest stays.</summary>
    public void ReelStopOverCB(int iReelNum)
    {
        var face = FaceOf(iReelNum);
        if (Coins[iReelNum].goCoin.Active || !G007_SlotMainGame.IsCoin(face.m_iReelFaceSymbol))
        {
            return;
        }

        Coins[iReelNum].extraInfo = SymbolOf(Data.currentScreenTable, iReelNum, 0).ExtraInfo;
        LockCoin(iReelNum);
        g007_gameManager.soundSystem.Play(SE.G007_SE_SorbelinBurst);
    }

    /// <summary>Takes a running respin up again.</summary>
    public void VoltarisRecover()
    {
        VoltarisBaseSet();
        Bar.SetBtnState(SpinBtnState.OnlySpin);
        SetCells(Data.currentGameType == Gs.EnumGameType.GameVoltaris);
        SetVoltarisUI();
        Begin();
    }

    /// <summary>Puts coins and count of a saved round in place.</summary>
    public void SetVoltarisUI()
    {
        LockCoins();
        VoltarisWheelShow();
        coinMeterBar.Node.Active = false;
        ShowRounds(Data.reConnectInfo?.G007ExtraInfo.VoltarisRemainRound ?? FirstRounds);
        freeSpinsRemaining.Active = true;
    }

    protected override void OnCreated()
    {
        Only<G007_Voltaris>.Enter(this);
        base.OnCreated();
        VoltarisWheelHide();
        voltarisWinBar.Active = false;
    }

    protected override IStopTiming MakeLanding() => new GridStopTiming(voltarisReelMgr)
    {
        HasResult = () => g007_gameManager.gameNetworkBase.bReceiveSpinResponse,
        CanStop = OfferStop,
    };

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

    protected override void Finish() => bVoltarisFinished = true;

    /// <summary>A cell of a screen; those of the base game have hidden rows above.</summary>
    private static Gs.ReelSymbol SymbolOf(Gs.ReelScreenTable? screens, int cell, int hidden) =>
        screens!.Screens[cell / G007_SlotMainGame.VisibleRows].Symbols[hidden + cell % G007_SlotMainGame.VisibleRows];

    private Text_Reel ReelOf(int cell) => voltarisReelMgr.vecReelGroup[cell / G007_SlotMainGame.VisibleRows].vecReel[cell % G007_SlotMainGame.VisibleRows];

    private Text_ReelFace FaceOf(int cell) => ReelOf(cell).m_vecReelFace[iVoltarisFacePos];

    private Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(FirstFiller, AfterFiller) };

    /// <summary>What comes above a cell's symbol, and the symbol.</summary>
    private Google.Protobuf.Collections.RepeatedField<Gs.ReelSymbol> Column(Gs.ReelSymbol symbol) =>
        [Filler(), symbol.Id < 0 ? Filler() : symbol];

    private void SetReelTape()
    {
        if (Data.nextReelTapeTable is not { Tapes: [{ Symbols.Count: > 0 } tape, ..] })
        {
            return;
        }

        for (int cell = 0; cell < G007_SlotMainGame.Cells; cell++)
        {
            ReelOf(cell).m_pbReelSymbolGridle = tape;
            ReelOf(cell).m_iReelGridleNum = World.Random.Range(0, tape.Symbols.Count);
        }
    }

    private void SetReelCB()
    {
        for (int cell = 0; cell < G007_SlotMainGame.Cells; cell++)
        {
            ReelOf(cell).m_actStopOver = ReelStopOverCB;
            ReelOf(cell).actExtra = Main.ReelFaceExtraInfoCheck;
        }
    }

    /// <summary>Shows the last screen of the respin, or the one that won it.</summary>
    private void SetCells(bool hasSpun)
    {
        var screens = hasSpun ? Data.currentScreenTable : Data.bgScreenTable;
        for (int cell = 0; cell < G007_SlotMainGame.Cells; cell++)
        {
            var symbol = SymbolOf(screens, cell, hasSpun ? 0 : G007_SlotMainGame.FirstVisibleFace);
            ReelOf(cell).SetReelFaceInit(Column(symbol));
            Coins[cell].extraInfo = symbol.ExtraInfo;
            ShowFaces(cell, true);
        }
    }

    private void ShowFaces(int cell, bool isSeen) => ReelOf(cell).m_vecReelFace.ForEach(face => face.Node.Active = isSeen);

    /// <summary>Covers a cell by the coin that it shows.</summary>
    private void LockCoin(int cell)
    {
        int id = FaceOf(cell).m_iReelFaceSymbol;
        Coins[cell].ShowCoin(id);
        Coins[cell].sprCoin.Picture = ReelOf(cell).m_reelData.m_vecReelSprite[id];
        ShowFaces(cell, false);
    }

    private int LockCoins()
    {
        int[] cells = [.. Enumerable.Range(0, G007_SlotMainGame.Cells).Where(cell => G007_SlotMainGame.IsCoin(FaceOf(cell).m_iReelFaceSymbol))];
        Array.ForEach(cells, LockCoin);
        return cells.Length;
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

    private void Begin()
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
        if (LockCoins() > 0)
        {
            g007_gameManager.soundSystem.Play(SE.G007_SE_SorbelinBurst);
        }

        yield return Wait.While(() => g007_gameManager.panelManager.voltarisStart.Active);
        coinMeterBar.Node.Active = false;
        ShowRounds(FirstRounds);
        freeSpinsRemaining.Active = true;
        iWin = 0;
        Begin();
    }
}
