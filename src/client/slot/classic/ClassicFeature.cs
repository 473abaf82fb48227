namespace Kavora.Client;

/// <summary>Plays the classic machine that a point of a map opens. It spins until it wins, and the win is collected at the end.</summary>
public abstract class ClassicFeature(Node node, FeatureHub hub, ClassicSlots classic) : Component(node)
{
    private const int Faces = 5;
    private const float BeforeBoard = .5f;

    /// <summary>The server's symbol that stands for any of three that follow one another.</summary>
    private const int AnyOfThree = 20;
    private const int FirstOfThree = 12;

    public ClassicSlots classicSlots = classic;

    private bool _isPlayed;

    protected abstract Gs.CommonClassicGameInfo Record { get; }

    /// <summary>The symbols that stand on the reels before the first spin.</summary>
    protected abstract Range Fillers { get; }

    private FeatureMainGame Game => field ??= FeatureMainGame.Of(Node);

    private RoundData Data => hub.Data;

    private BarBottomGame Bar => hub.barBottomGame;

    private SlotStage Stage => hub.Stage;

    private bool GoesOn => Data.nextGameType == Gs.EnumGameType.GameClassic;

    /// <summary>The lines of a pay table, in the order of the pays: three of each symbol, then the first three mixed.</summary>
    public static int[][] LinesFrom(int first, int symbols) =>
        [.. Enumerable.Range(first, symbols).Select(symbol => new[] { symbol, symbol, symbol }), [first, first + 1, first + 2]];

    /// <summary>The feature has been won and takes the machine over.</summary>
    public void Begin() => Begin(Phase.Intro);

    public void SetResponseResult(Gs.APISpinResponse result)
    {
        Settle(result.CurrReelScreenTable?.Screens.SelectMany(static reel => reel.Symbols));
        classicSlots.reelMgr.SetResults(result.CurrReelScreenTable);
    }

    /// <summary>Spins on without map and start panel, for a player who comes back.</summary>
    public void ClassicRecover()
    {
        Begin(Phase.Collect);
        ClassicInit();
        Bar.SetBtnState(SpinBtnState.OnlySpin);
        classicSlots.classicSlotsState = ClassicSlotsState.WaitStart;
    }

    public void ClassicCollectRecover()
    {
        Begin(Phase.Collect);
        ClassicInit();
        Bar.SetBtnState(SpinBtnState.Disable);
        classicSlots.ShowWin();
        _isPlayed = true;
    }

    /// <summary>Shows the way over the map to the classic machine, and lets that be put up on it.</summary>
    protected abstract IEnumerator<Wait> LeadTo(Action putUp);

    /// <summary>Gives the classic machine its pays, tapes and calls and the bar's buttons, and shows it.</summary>
    protected virtual void ClassicInit()
    {
        var reels = classicSlots.reelMgr;
        classicSlots.Init();
        classicSlots.Node.Active = classicSlots.Enabled = true;
        Stage.View.Node.Visible = false;
        Stage.GoTo(SlotStage.ClassicMachine);
        classicSlots.decAverageBet = hub.PlayedBet;
        classicSlots.SetSymbolWin(Record.PayTable);
        SetClassicCallBack();
        Settle(Data.nextReelTapeTable?.Tapes.SelectMany(static tape => tape.Symbols));
        Settle(Data.currentScreenTable?.Screens.SelectMany(static reel => reel.Symbols));
        reels.SetTapes(GoesOn ? Data.nextReelTapeTable : null);
        if (Data.currentGameType == Gs.EnumGameType.GameClassic || !GoesOn)
        {
            reels.SetFaces(Data.currentScreenTable);
        }
        else
        {
            reels.m_vecReel.ForEach(reel => reel.SetReelFaceInit([.. Enumerable.Range(0, Faces).Select(_ => AnyFiller())]));
        }
    }

    protected override void OnFirstFrame() => classicSlots.Node.Active = false;

    private void Begin(Phase from)
    {
        _isPlayed = false;
        var steps = new SpecialSteps(this)
        {
            IsAtAverage = true,
            Intro = WaitMapFinish,
            IsOver = () => _isPlayed || classicSlots.bClassicSlotsFinished,
            Collect = Collect,
            HandBack = () => Run(WaitClassicFinish()),
        };
        Game.HandOver(steps, from);
    }

    private void SetClassicCallBack()
    {
        var link = hub.gameNetworkBase;
        classicSlots.funcShowResult = ClassicShowResult;
        classicSlots.actCheckState = () => classicSlots.classicSlotsState = GoesOn ? ClassicSlotsState.WaitStart : ClassicSlotsState.WaitFinish;
        classicSlots.actSendSpinRequest = () => link.SendSpinRequest(Bar.m_iBetRangeUse);
        classicSlots.actSendCollectRequest = link.SendCollectRequest;
        classicSlots.funcReceiveSpinResponse = () => link.bReceiveSpinResponse;
        classicSlots.barBottomGame = Bar;
        Bar.m_actBtn_Spin = classicSlots.Btn_Spin;
        Bar.m_actBtn_SpinStop = classicSlots.Btn_Stop;
    }

    private bool ClassicShowResult()
    {
        classicSlots.decCollectWin = Data.decCollectGameWin;
        return !GoesOn;
    }

    /// <summary>Lets the symbol without a picture take one of its three for good, before any reel shows it.</summary>
    private void Settle(IEnumerable<Gs.ReelSymbol>? symbols)
    {
        foreach (var symbol in symbols?.Where(static symbol => symbol.Id == AnyOfThree) ?? [])
        {
            symbol.Id = World.Random.Range(FirstOfThree, FirstOfThree + 3);
        }
    }

    private Gs.ReelSymbol AnyFiller() => new() { Id = World.Random.Range(Fillers.Start.Value, Fillers.End.Value) };

    private IEnumerator<Wait> WaitMapFinish()
    {
        yield return Wait.For(LeadTo(ClassicInit));
        yield return BeforeBoard;
        classicSlots.ShowStart();
    }

    private IEnumerator<Wait> Collect()
    {
        classicSlots.ShowCollect(Data.decCollectGameWin);
        yield return Wait.Until(() => classicSlots.bCollectBtnClicked && hub.gameNetworkBase.bReceiveCollectResponse);
    }

    private IEnumerator<Wait> WaitClassicFinish()
    {
        yield return Wait.While(() => classicSlots.etWait.Enabled);
        classicSlots.HideCollect();
        yield return Wait.While(() => classicSlots.ecaDark.Enabled);
        yield return Wait.For(Stage.PassageTo(SlotStage.ClassicMachine).Play(PutAway));
        Game.TakeBack(Exit.ShowTotal);
    }

    private void PutAway()
    {
        classicSlots.Node.Active = false;
        Stage.View.Node.Visible = true;
        Game.LeaveHouse();
    }
}
