using System.Numerics;
using static Kavora.Games.G003.G003_SoundSystem;
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>One of the five classic machines: it plays its spins and shows what each of them wins.</summary>
public sealed partial class G003_ClassicSlots : SpinCycle
{
    private const int FirstSymbol = 12;
    private const int AfterSymbols = 20;
    private const float ResultTime = 2;
    private const float SmallWinTime = 3;
    private const float SlideTime = 1;
    private const float SlideScale = .7f;

    private static readonly Vector2 SlideWay = new(1100, 0);

    public ReelMgr reelMgr;

    private readonly G003_GameManager _hub;
    private readonly int _machine;
    private int _played;

    /// <summary>The spins of this machine.</summary>
    public int max_round { get; private set; }

    internal SymbolSet Symbols => _view.Symbols;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameClassic;

    protected override bool GoesOn => Record.CurrRound < Record.MaxRound;

    private Gs.Retrogem Record => _hub.gameData.extraInfo.Retrogame;

    /// <summary>Shows the machine and gives it the bar's buttons.</summary>
    public void ClassicInit(int played, int spins)
    {
        (_played, max_round) = (played, spins);
        _board.Active = true;
        _board.Shift = Vector2.Zero;
        _board.Stretch = Vector2.One;
        reelMgr.SetTapes(Data.nextReelTapeTable);
        reelMgr.m_vecReel.ForEach(reel =>
            reel.SetReelFaceInit([.. Enumerable.Range(0, Faces).Select(_ => new Gs.ReelSymbol { Id = World.Random.Range(FirstSymbol, AfterSymbols) })]));
        SetBottomBarBtnCB();
    }

    public void Begin(float seconds) => etWait.SetInformationWithCallback(seconds, true, false, () => Now = Step.WaitStart);

    public void Hide() => _board.Active = false;

    public void MoveIn()
    {
        _board.Shift = SlideWay;
        _board.Stretch = new Vector2(SlideScale);
        Slide(Vector2.Zero, 1);
        Begin(SlideTime);
    }

    public void MoveOut() => Slide(-SlideWay, SlideScale).OnComplete(Hide);

    protected override IStopTiming MakeLanding() => new ReelStopTiming(reelMgr) { HasResult = HasResult, CanStop = OfferStop };

    protected override void SpinBegins()
    {
        handleCtrl.Play(Pull.Name, 0);
        _played++;
        Bar.SetFreeGameTimes(_played, max_round);
        _hub.retrogemGame.classicTopMgr.ShowPlaySpin(_machine, _played, max_round);
    }

    protected override void SpinTaken() => _hub.soundSys.Keep(Music.ClassicSlot_BGM_Main);

    protected override IEnumerator<Wait> ShowResult()
    {
        _hub.soundSys.Stop(Music.ClassicSlot_BGM_Main);
        decimal win = ServerNumber.Decimal(Record.CurrentWin);
        if (win == 0)
        {
            yield return Seconds(ResultTime);
            yield break;
        }

        ShowWinLoop(true);
        if (Record.HitJp)
        {
            _hub.topJpMgr.ShowEffectGetDiamond(_machine);
            yield return Seconds(ResultTime);
            _hub.panelManager.GetPanelCtrl(G003_PanelManager.TYPE.RETROGEM_JP_COLLECT).DressStep(_hub.gameJpManager!.list_JpNumAni.Count - 1 - _machine);
            yield return Wait.For(_hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_JP_COLLECT, win));
        }

        ShowCollectWin(win);
        yield return WinIsShown();
        ShowWinLoop(false);
    }

    protected override void Finish()
    {
        SetButton(SpinBtnState.Disable);
        _hub.retrogemGame.CheckNextDiamondData();
    }

    /// <summary>The machines' wins go on top of what the round had won before them.</summary>
    private void ShowCollectWin(decimal win)
    {
        decimal missing = Data.decTotalWinNum + ServerNumber.Decimal(Record.TotalWin) - Bar.GetBotBarCurrentMoney();
        bool isLarge = win >= _hub.LargeWin;
        _hub.soundSys.Play(Sound.ClassicSlot_LSE_WinningsLow);
        Bar.ShowWin(missing, isLarge, true, isLarge ? -1 : SmallWinTime, EndCount, true);
    }

    private void EndCount()
    {
        _hub.soundSys.Stop(Sound.ClassicSlot_LSE_WinningsLow);
        _hub.soundSys.Play(Sound.ClassicSlot_SE_WinningsStop);
    }

    private void ShowWinLoop(bool isShown)
    {
        _view.Shade.Node.Active = _view.Lights.Fast = isShown;
        Array.ForEach(_line, isShown ? cell => cell.Show() : cell => cell.Hide());
        _hub.retrogemGame.PayTable.Light(isShown ? reelMgr.m_vecReel.Select(reel => reel.m_vecReelFace[Faces / 2].m_iReelFaceSymbol) : [-1]);
    }

    private Tween Slide(Vector2 to, float scale)
    {
        World.Tweens.Stretch(_board, new Vector2(scale), SlideTime).Eased(Ease.InOut);
        return World.Tweens.Shift(_board, to, SlideTime).Eased(Ease.InOut);
    }
}
