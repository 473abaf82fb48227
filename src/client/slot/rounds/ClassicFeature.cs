/*
 * Runs a classic slot machine as a feature of a larger one, from the map that opens it to the
 * total win of the main game. The constructor ties the machine to the hub's round data and
 * network, and SetSpecialCB hands this object to the state machine, which it serves in pairs: a
 * PassWait method tells whether play may go on, its counterpart does the work. ClassicInit puts
 * the machine up, the last reply decides whether it spins again, and WaitClassicFinish takes it
 * down behind the curtain, so AddCurtain must have run by then. An interrupted round enters
 * through one of the two recover methods instead.
 */
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>Plays the classic machine that a point of a map opens. It spins until it wins, and the win is collected at the end.</summary>
public abstract class ClassicFeature : Component, ISpecialGameInterface
{
    private const int Faces = 5;
    /// <summary>
    /// Paying symbols have consecutive numbers. LinesFrom(1) thus gives 1-1-1 up to 8-8-8 and then
    /// 1-2-3, nine lines in all.
    /// </summary>
    private const int Paying = 8;
    private const float FadeTime = .3f;

    /// <summary>One symbol stands for any of three others.</summary>
    private const int AnyOfThree = 20;
    private const int FirstOfThree = 12;

    [Scene]
    public ClassicSlots classicSlots;
    public bool bMapFinish;

    /// <summary>Hides the way back to the main game.</summary>
    [Scene]
    public Image spDark_Classic = null!;

    [Scene]
    public EasingColorAlpha ecaDark_Classic = null!;

    private readonly GameHub _hub;
    private readonly int _firstSymbol;

    /// <param name="node">Its own object.</param>
    /// <param name="hub">The machine that it is a feature of.</param>
    /// <param name="classic">As the builder has drawn it.</param>
    /// <param name="firstSymbol">The first of the eight symbols that pay.</param>
    protected ClassicFeature(Node node, GameHub hub, ClassicSlots classic, int firstSymbol)
        : base(node)
    {
        (_hub, classicSlots, _firstSymbol) = (hub, classic, firstSymbol);
        // Reaches just the reels that exist by now, so they must be built before the feature is.
        classic.reelMgr.m_vecReel.ForEach(reel => reel.actExtra = ReelFaceExtraInfoCheck);
        classic.funcShowResult = ClassicShowResult;
        classic.actCheckState = () => classic.classicSlotsState = GoesOn ? ClassicSlotsState.WaitStart : ClassicSlotsState.WaitFinish;
        classic.actSendSpinRequest = () => hub.gameNetworkBase.SendSpinRequest(Bar.m_iBetRangeUse);
        classic.actSendCollectRequest = () => hub.gameNetworkBase.SendCollectRequest();
        classic.funcReceiveSpinResponse = () => hub.gameNetworkBase.bReceiveSpinResponse;
    }

    protected abstract ReturningGame Game { get; }

    protected abstract Gs.CommonClassicGameInfo Pays { get; }

    protected abstract decimal AverageBet { get; }

    private RoundData Data => _hub.Data;

    private BarBottomGame Bar => _hub.barBottomGame;

    /// <summary>
    /// Read from the newest round data at each call; both the machine's next state and the end of
    /// the feature hang on it.
    /// </summary>
    private bool GoesOn => Data.nextGameType == Gs.EnumGameType.GameClassic;

    /// <summary>What the pay table shows, in the order of the pays: three of each symbol, then the first three mixed.</summary>
    public static int[][] LinesFrom(int first) => [.. Enumerable.Range(first, Paying).Select(symbol => new[] { symbol, symbol, symbol }), [first, first + 1, first + 2]];

    /// <summary>Comes over the bars.</summary>
    public void AddCurtain(Node screen) => (spDark_Classic, ecaDark_Classic) = FeatureKit.Curtain(screen, "classic-curtain");

    public void SetSpecialCB() => Game.slotStateBase.SetSpecialCB(this);

    public void SetResponseResult(Gs.APISpinResponse result) => classicSlots.reelMgr.SetResults(result.CurrReelScreenTable);

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB()
    {
        // Still true from an earlier visit to the map; left so, PassWaitSpecialStartCB would let
        // the start panel come before the map is done.
        bMapFinish = false;
        Run(WaitMapFinish());
    }

    public bool PassWaitSpecialStartCB() => bMapFinish;

    public void WaitSpecialStartCB() => classicSlots.ShowStart();

    public bool PassWaitSpecialPlayingCB() => classicSlots.classicSlotsState == ClassicSlotsState.WaitStart;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => classicSlots.bClassicSlotsFinished;

    public void WaitSpecialFinishCB() => classicSlots.ShowCollect(Data.decCollectGameWin);

    /// <summary>
    /// The press alone is not enough: the machine must not go before the server has answered the
    /// collect request.
    /// </summary>
    public bool PassWaitSpecialCollectClickedCB() => classicSlots.bCollectBtnClicked && _hub.gameNetworkBase.bReceiveCollectResponse;

    public void WaitSpecialCollectClickedCB() => Run(WaitClassicFinish());

    /// <summary>Spins on without map and start panel.</summary>
    public void ClassicRecover()
    {
        SetSpecialCB();
        ClassicInit();
        // Enters the states behind the map and the start panel, so ClassicInit has to be called
        // here rather than by the map.
        Game.slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
        Bar.SetBtnState(SpinBtnState.OnlySpin);
        classicSlots.classicSlotsState = ClassicSlotsState.WaitStart;
        classicSlots.Enabled = true;
    }

    public void ClassicCollectRecover()
    {
        SetSpecialCB();
        ClassicInit();
        classicSlots.ShowWin();
        classicSlots.ShowCollect(Data.decCollectGameWin);
        // The spins are over, so what is left to wait for is the press on the collect panel and
        // the reply to it.
        Game.slotStateBase.m_slotState = SlotGameState.WaitSpecialCollectClicked;
        Bar.SetBtnState(SpinBtnState.Disable);
    }

    /// <summary>The map shows the new point, and lets the machine be put up behind it.</summary>
    protected abstract IEnumerator<Wait> ShowMap(Action putUp);

    /// <summary>
    /// Stays out of sight until ClassicInit shows it.
    /// </summary>
    protected override void OnFirstFrame() => classicSlots.Node.Active = false;

    private IEnumerator<Wait> WaitMapFinish()
    {
        // ShowMap must call the action it is given before it ends, or the start panel would come
        // on a machine that is not set up.
        yield return Wait.For(ShowMap(ClassicInit));
        bMapFinish = true;
    }

    private void ClassicInit()
    {
        classicSlots.Init();
        classicSlots.Node.Active = true;
        classicSlots.SetSymbolWin(Pays.PayTable);
        classicSlots.decAverageBet = AverageBet;
        classicSlots.reelMgr.SetTapes(Data.nextReelTapeTable);
        classicSlots.barBottomGame = Bar;
        (Bar.m_actBtn_Spin, Bar.m_actBtn_SpinStop) = (classicSlots.Btn_Spin, classicSlots.Btn_Stop);
        // A round that was already in the classic game shows its last screen again; one that just
        // arrives from the map has none and gets random faces below.
        if (Data.currentGameType == Gs.EnumGameType.GameClassic)
        {
            classicSlots.reelMgr.SetFaces(Data.currentScreenTable);
            return;
        }

        // Five faces for each reel, drawn from the paying symbols only: with a first symbol of 1
        // they are 1 to 8.
        classicSlots.reelMgr.m_vecReel.ForEach(reel =>
            reel.SetReelFaceInit([.. Enumerable.Range(0, Faces).Select(_ => new Gs.ReelSymbol { Id = _firstSymbol + World.Random.Range(0, Paying) })]));
    }

    private bool ClassicShowResult()
    {
        classicSlots.decCollectWin = Data.decCollectGameWin;
        return !GoesOn;
    }

    private void ReelFaceExtraInfoCheck(ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        // Changes what the face shows, number and picture together, and leaves the result's own
        // symbol at 20. A draw of 2, for example, shows symbol 14.
        if (symbol.Id == AnyOfThree)
        {
            face.m_iReelFaceSymbol = FirstOfThree + World.Random.Range(0, 3);
            face.m_spSymbol.Picture = classicSlots.reelData.m_vecReelSprite[face.m_iReelFaceSymbol];
        }
    }

    private IEnumerator<Wait> WaitClassicFinish()
    {
        yield return Wait.While(() => classicSlots.etWait.Enabled);
        classicSlots.HideCollect();
        yield return Wait.While(() => classicSlots.ecaDark.Enabled);
        spDark_Classic.Enabled = true;
        ecaDark_Classic.SetInformationWithCallback(0, FadeTime, 0, 1, true, false, null);
        yield return Wait.While(() => ecaDark_Classic.Enabled);
        // The curtain is fully dark here, so the machine vanishes unseen.
        classicSlots.Node.Active = false;
        ecaDark_Classic.SetInformationWithCallback(0, FadeTime, 1, 0, true, false, () => spDark_Classic.Enabled = false);
        yield return Wait.While(() => ecaDark_Classic.Enabled);
        // ClassicInit put the classic machine's handlers on the bar's spin and stop buttons; the
        // main game sets its own again before it shows the total.
        Game.SetBarBtnCB();
        Game.ShowTotalWin();
    }
}
