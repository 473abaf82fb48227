/*
 * Runs a single classic machine through a shared spin loop. InitData must come first, as it sets
 * the spin counts and hands the loop its reels and buttons; Spins then plays them. SpinBegins
 * counts and announces a spin, and ShowResult reads its win from the hub's current record and
 * takes one of three paths: no win, jackpot or plain win.
 */
using static Kavora.Games.G003.G003_SoundSystem;

namespace Kavora.Games.G003;

/// <summary>One of the five classic machines: it plays its spins and shows what each of them wins.</summary>
public sealed partial class G003_ClassicSlots : Component
{
    /// <summary>
    /// The pay table's lines are built from symbols 12 to 19 too, so a change here must be matched
    /// there.
    /// </summary>
    private const int FirstSymbol = 12;
    private const int AfterSymbols = 20;
    private const float ResultTime = 2;

    public ReelMgr reelMgr;

    private readonly G003_GameManager _hub;
    private readonly int _machine;
    private readonly SpinLoop _loop;
    private int _played;

    /// <summary>The spins of this machine.</summary>
    public int max_round { get; private set; }

    internal SymbolSet Symbols => _view.Symbols;

    private Gs.Retrogem Record => _hub.gameData.retrogem;

    /// <summary>Fills the reels and gives the machine the bar's buttons.</summary>
    public void InitData(int played, int spins)
    {
        (_played, max_round) = (played, spins);
        _loop.TakeReels(reelMgr);
        reelMgr.m_vecReel.ForEach(reel =>
            reel.SetReelFaceInit([.. Enumerable.Range(0, Faces).Select(_ => new Gs.ReelSymbol { Id = World.Random.Range(FirstSymbol, AfterSymbols) })]));
        _loop.TakeButtons();
    }

    /// <summary>Ends when this machine has used its spins.</summary>
    internal IEnumerator<Wait> Spins() => _loop.PlaySpins();

    private ReelStopTiming MakeStopTiming() => _loop.StopTimingOf(reelMgr);

    private void SpinBegins()
    {
        _handleCtrl.Play(Pull.Name, 0);
        _hub.retrogemGame.PullArm();
        // Counted before the bars are told, so the first of 10 spins reads 1 of 10, and a machine
        // restored with 3 played goes on with 4.
        _played++;
        _hub.barBottomGame.SetFreeGameTimes(_played, max_round);
        _hub.retrogemGame.classicTopMgr.ShowPlaySpin(_machine, _played, max_round);
    }

    private IEnumerator<Wait> ShowResult()
    {
        _hub.soundSys.Stop(Music.ClassicSlot_BGM_Main);
        decimal win = ServerNumber.Decimal(Record.CurrentWin);
        if (win == 0)
        {
            // Without a win the reels just rest for two seconds; nothing blinks, so there is
            // nothing to reset.
            yield return ResultTime;
            yield break;
        }

        ShowWinLoop();
        if (Record.HitJp)
        {
            _hub.topJpMgr.ShowEffectGetDiamond(_machine);
            yield return ResultTime;
            // The blinking ends before the panel opens, and the win reaches the main game only
            // when that panel is over.
            ResetWinLoop();
            yield return Wait.For(ShowJPCollect(win));
            G003_SlotMainGame.Instance.ShowCollectWin(win);
            yield break;
        }

        G003_SlotMainGame.Instance.ShowCollectWin(win);
        // Asked for after ShowCollectWin, because the wait belongs to the count which that call
        // starts.
        yield return _hub.barBottomGame.GetCurrentRollTime();
        yield return _hub.WinIsShown();
        ResetWinLoop();
    }

    private IEnumerator<Wait> ShowJPCollect(decimal win)
    {
        // The steps run against the machines: with five gems, machine 0 gets step 4 and machine 4
        // gets step 0.
        _hub.panelManager.GetPanelCtrl(G003_PanelManager.TYPE.RETROGEM_JP_COLLECT).DressStep(G003_TopJpManager.Gems.Length - 1 - _machine);
        return _hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_JP_COLLECT, win);
    }

    private void ShowWinLoop()
    {
        _classicSymbolWin.ShowWinLoop();
        // The middle face of a reel is on the line; with three faces, 3 / 2 gives index 1.
        _hub.retrogemGame.PayTable.Light(reelMgr.m_vecReel.Select(reel => reel.m_vecReelFace[Faces / 2].m_iReelFaceSymbol));
    }

    private void ResetWinLoop()
    {
        _classicSymbolWin.Reset();
        _hub.retrogemGame.PayTable.Dim();
    }
}
