using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G005;

/// <summary>Plays the classic machine that an ingot of the map opens. It spins until it wins, and the win is collected at the end.</summary>
public sealed class G005_ClassicSlotsManager : Component, ISpecialGameInterface
{
    private const int FirstSymbol = 12;
    private const int AfterSymbols = 20;
    private const int AnyCane = 20;
    private const int AfterCanes = 15;
    private const int Faces = 5;

    /// <summary>What the pay table shows, in the order of the pays.</summary>
    internal static readonly int[][] Lines = [.. Enumerable.Range(FirstSymbol, 8).Select(symbol => new[] { symbol, symbol, symbol }), [12, 13, 14]];

    public G005_GameManager g005gm;

    [Scene]
    public ClassicSlots classicSlots;

    public bool bMapFinish;

    public G005_ClassicSlotsManager(Node node, G005_GameManager hub, ClassicSlots classic)
        : base(node)
    {
        g005gm = hub;
        classicSlots = classic;
    }

    public static G005_ClassicSlotsManager Instance => Only<G005_ClassicSlotsManager>.Instance;

    public EasingTimer etWait => g005gm.mapManager.etWait;

    private static G005_SlotMainGame Main => G005_SlotMainGame.Instance;

    private G005_GameData Data => g005gm.gameData;

    private BarBottomGame Bar => g005gm.barBottomGame;

    private bool GoesOn => Data.nextGameType == Gs.EnumGameType.GameClassic;

    public void SetSpecialCB() => Main.slotStateBase.SetSpecialCB(this);

    public void SetResponseResult(Gs.APISpinResponse result) => classicSlots.reelMgr.SetResults(result.CurrReelScreenTable);

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB()
    {
        bMapFinish = false;
        Run(ShowMap());
    }

    public bool PassWaitSpecialStartCB() => bMapFinish;

    public void WaitSpecialStartCB()
    {
        if (classicSlots.Exists())
        {
            classicSlots.ShowStart();
        }
        else
        {
            World.Log.Error("目前位置：WaitSpecialStartCB，尚未設定ClassicSlots，請先設定ClassicSlots", this);
        }
    }

    public bool PassWaitSpecialPlayingCB() => classicSlots.classicSlotsState == ClassicSlotsState.WaitStart;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => classicSlots.bClassicSlotsFinished;

    public void WaitSpecialFinishCB() => classicSlots.ShowCollect(Data.decCollectGameWin);

    public bool PassWaitSpecialCollectClickedCB() => classicSlots.bCollectBtnClicked && g005gm.gameNetworkBase.bReceiveCollectResponse;

    public void WaitSpecialCollectClickedCB() => Run(Close());

    /// <summary>Spins on without map and start panel.</summary>
    public void ClassicRecover()
    {
        SetSpecialCB();
        ClassicInit();
        Main.slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
        Bar.SetBtnState(SpinBtnState.OnlySpin);
        classicSlots.classicSlotsState = ClassicSlotsState.WaitStart;
        classicSlots.Enabled = true;
    }

    public void ClassicCollectRecover()
    {
        SetSpecialCB();
        Show();
        classicSlots.reelMgr.SetFaces(Data.currentScreenTable);
        classicSlots.ShowWin();
        classicSlots.ShowCollect(Data.decCollectGameWin);
        Main.slotStateBase.m_slotState = SlotGameState.WaitSpecialCollectClicked;
        Bar.SetBtnState(SpinBtnState.Disable);
    }

    protected override void OnCreated() => Only<G005_ClassicSlotsManager>.Enter(this);

    protected override void OnFirstFrame() => classicSlots.Node.Active = false;

    private IEnumerator<Wait> ShowMap()
    {
        yield return Wait.For(g005gm.mapManager.LeadTo(ClassicInit));
        bMapFinish = true;
    }

    private void ClassicInit()
    {
        Show();
        if (IsMissing("Classic轉輪帶"))
        {
            return;
        }

        classicSlots.decAverageBet = Data.MapBet;
        classicSlots.reelMgr.SetTapes(Data.nextReelTapeTable);
        SetBottomBarBtnCB();
        if (Data.currentGameType == Gs.EnumGameType.GameClassic)
        {
            classicSlots.reelMgr.SetFaces(Data.currentScreenTable);
        }
        else
        {
            classicSlots.reelMgr.m_vecReel.ForEach(reel => reel.SetReelFaceInit([.. Enumerable.Range(0, Faces).Select(_ => Any(FirstSymbol, AfterSymbols))]));
        }
    }

    /// <summary>Gives the machine its pictures, pays and calls, and shows it.</summary>
    private void Show()
    {
        if (IsMissing("Classic ClassicCallBack ") || IsMissing(" ReelData "))
        {
            return;
        }

        classicSlots.Init();
        classicSlots.Node.Active = true;
        classicSlots.reelData.m_vecReelSprite = g005gm.spriteStore.listSymbol;
        classicSlots.listWinSymbol = g005gm.spriteStore.listClassicWin;
        classicSlots.SetSymbolWin(Data.extraInfo.ClassicGame.PayTable);
        classicSlots.reelMgr.m_vecReel.ForEach(reel => reel.actExtra = ReelFaceExtraInfoCheck);
        classicSlots.funcShowResult = ClassicShowResult;
        classicSlots.actCheckState = ClassicCheckState;
        classicSlots.actSendSpinRequest = ClassicSendSpinRequest;
        classicSlots.actSendCollectRequest = ClassicSendCollectRequest;
        classicSlots.funcReceiveSpinResponse = ClassicReceiveSpinResponse;
    }

    private void SetBottomBarBtnCB()
    {
        if (IsMissing("Classic BottomBarBtnCB "))
        {
            return;
        }

        classicSlots.barBottomGame = Bar;
        Bar.m_actBtn_Spin = classicSlots.Btn_Spin;
        Bar.m_actBtn_SpinStop = classicSlots.Btn_Stop;
    }

    private bool IsMissing(string step)
    {
        if (classicSlots.Exists())
        {
            return false;
        }

        World.Log.Error($"尚未設定ClassicSlots，設定{step}前請先設定ClassicSlots", this);
        return true;
    }

    private bool ClassicShowResult()
    {
        if (GoesOn)
        {
            return false;
        }

        classicSlots.decCollectWin = Data.decCollectGameWin;
        return true;
    }

    private void ClassicCheckState() => classicSlots.classicSlotsState = GoesOn ? ClassicSlotsState.WaitStart : ClassicSlotsState.WaitFinish;

    private void ClassicSendSpinRequest() => g005gm.gameNetworkBase.SendSpinRequest(Bar.m_iBetRangeUse);

    private void ClassicSendCollectRequest() => g005gm.gameNetworkBase.SendCollectRequest();

    private bool ClassicReceiveSpinResponse() => g005gm.gameNetworkBase.bReceiveSpinResponse;

    /// <summary>One symbol stands for any of the canes.</summary>
    private void ReelFaceExtraInfoCheck(ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        if (symbol.Id == AnyCane)
        {
            face.m_iReelFaceSymbol = Any(FirstSymbol, AfterCanes).Id;
            face.m_spSymbol.Picture = g005gm.spriteStore.listSymbol[face.m_iReelFaceSymbol];
        }
    }

    private Gs.ReelSymbol Any(int from, int to) => new() { Id = World.Random.Range(from, to) };

    private IEnumerator<Wait> Close()
    {
        yield return Wait.While(() => classicSlots.etWait.Enabled);
        classicSlots.HideCollect();
        yield return Wait.While(() => classicSlots.ecaDark.Enabled);
        g005gm.spDark_Classic.Enabled = true;
        g005gm.ecaDark_Classic.SetInformationWithCallback(0, .3f, 0, 1, true, false, null);
        yield return Wait.While(() => g005gm.ecaDark_Classic.Enabled);
        classicSlots.Node.Active = false;
        g005gm.ecaDark_Classic.SetInformationWithCallback(0, .3f, 1, 0, true, false, () => g005gm.spDark_Classic.Enabled = false);
        yield return Wait.While(() => g005gm.ecaDark_Classic.Enabled);
        Main.SetBarBtnCB();
        Main.ShowTotalWin();
    }
}
