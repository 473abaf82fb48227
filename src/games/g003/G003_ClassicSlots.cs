using static Kavora.Games.G003.G003_SoundSystem;

namespace Kavora.Games.G003;

/// <summary>One of the five classic machines: it plays its spins and shows what each of them wins.</summary>
public sealed partial class G003_ClassicSlots : SpinCycle
{
    private const int FirstSymbol = 12;
    private const int AfterSymbols = 20;
    private const float ResultTime = 2;

    public ReelMgr reelMgr;

    private readonly G003_GameManager _hub;
    private readonly int _machine;
    private int _played;

    /// <summary>The spins of this machine.</summary>
    public int max_round { get; private set; }

    internal SymbolSet Symbols => _view.Symbols;

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameClassic;

    protected override bool GoesOn => Record.CurrRound < Record.MaxRound;

    protected override bool IsSpinPressHeard => false;

    private Gs.Retrogem Record => _hub.gameData.retrogem;

    /// <summary>Fills the reels and gives the machine the bar's buttons.</summary>
    public void InitData(int played, int spins)
    {
        (_played, max_round) = (played, spins);
        reelMgr.SetTapes(Data.nextReelTapeTable);
        reelMgr.m_vecReel.ForEach(reel =>
            reel.SetReelFaceInit([.. Enumerable.Range(0, Faces).Select(_ => new Gs.ReelSymbol { Id = World.Random.Range(FirstSymbol, AfterSymbols) })]));
        SetBottomBarBtnCB();
    }

    /// <summary>Ends when this machine has used its spins.</summary>
    internal IEnumerator<Wait> Spins() => PlaySpins();

    protected override IStopTiming MakeStopTiming() => StopTimingOf(reelMgr);

    protected override void SpinBegins()
    {
        _handleCtrl.Play(Pull.Name, 0);
        _hub.retrogemGame.PullArm();
        _played++;
        Bar.SetFreeGameTimes(_played, max_round);
        _hub.retrogemGame.classicTopMgr.ShowPlaySpin(_machine, _played, max_round);
    }

    protected override void ReelsTurn() => _hub.soundSys.KeepPlaying(Music.ClassicSlot_BGM_Main);

    protected override IEnumerator<Wait> ShowResult()
    {
        _hub.soundSys.Stop(Music.ClassicSlot_BGM_Main);
        decimal win = ServerNumber.Decimal(Record.CurrentWin);
        if (win == 0)
        {
            yield return ResultTime;
            yield break;
        }

        ShowWinLoop();
        if (Record.HitJp)
        {
            _hub.topJpMgr.ShowEffectGetDiamond(_machine);
            yield return ResultTime;
            ResetWinLoop();
            yield return Wait.For(ShowJPCollect(win));
            ((G003_SlotMainGame)Game).ShowCollectWin(win);
            yield break;
        }

        ((G003_SlotMainGame)Game).ShowCollectWin(win);
        yield return Bar.GetCurrentRollTime();
        yield return WinIsShown();
        ResetWinLoop();
    }

    /// <summary>A jackpot is still counted on the bar when the game goes on; only the overlay of its big win holds it up.</summary>
    protected override Wait BeforeNext() => _hub.BigWinHasGone();

    private IEnumerator<Wait> ShowJPCollect(decimal win)
    {
        _hub.panelManager.GetPanelCtrl(G003_PanelManager.TYPE.RETROGEM_JP_COLLECT).DressStep(G003_TopJpManager.Gems.Length - 1 - _machine);
        return _hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_JP_COLLECT, win);
    }

    private void ShowWinLoop()
    {
        _classicSymbolWin.ShowWinLoop();
        _hub.retrogemGame.PayTable.Light(reelMgr.m_vecReel.Select(reel => reel.m_vecReelFace[Faces / 2].m_iReelFaceSymbol));
    }

    private void ResetWinLoop()
    {
        _classicSymbolWin.Reset();
        _hub.retrogemGame.PayTable.Dim();
    }
}
