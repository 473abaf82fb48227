using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A feature that is played in spins: a press or a second without one, turning, landing, result, win, and again as long as the server
/// says so.
/// </summary>
public abstract class SpinCycle(Node node) : SlotFeature(node)
{
    private IStopTiming? _stopTiming;

    /// <summary>How far a spin is; none while its result is shown.</summary>
    protected enum Step
    {
        None,
        WaitStart,
        WaitSpin,
        WaitStop,
    }

    /// <summary>Runs until the next spin begins by itself.</summary>
    public readonly EasingTimer etWait = new(new Node(node, "wait"));

    /// <summary>A spin was started and the loop has not taken it yet.</summary>
    public bool bSpinClicked;

    /// <summary>The player stopped this spin.</summary>
    public bool bStopClicked;

    /// <summary>How far the spin is. To set it leads nowhere by itself.</summary>
    protected Step Now { get; set; }

    /// <summary>What the next reply calls this feature.</summary>
    protected abstract Gs.EnumGameType GameType { get; }

    /// <summary>Another spin follows on these reels.</summary>
    protected virtual bool GoesOn => Data.nextGameType == GameType;

    /// <summary>Seconds after which the next spin begins without a press.</summary>
    protected internal virtual float SpinsItselfAfter => 1;

    /// <summary>The row that <see cref="TakeReels"/> takes; it may be another one for each spin.</summary>
    protected virtual IReelRow Reels => Hub.MainReels;

    /// <summary>What is counted on the bar after a spin. Free games pay spin by spin, a respin at its end.</summary>
    protected virtual decimal SpinWin => GameType is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree ? Data.decWinNum : 0;

    /// <summary>A press begins the next spin before it begins by itself.</summary>
    protected internal virtual bool TakesPress => true;

    /// <summary>The button clicks when a spin begins.</summary>
    protected internal virtual bool IsSpinPressHeard => true;

    /// <summary>A press on stop clicks.</summary>
    protected virtual bool IsStopPressHeard => Game.IsStopPressHeard;

    private IStopTiming StopTiming => _stopTiming ??= MakeStopTiming();

    /// <summary>Gives the bar's buttons to the feature.</summary>
    public void SetBottomBarBtnCB()
    {
        Bar.m_actBtn_Spin = TakesPress ? BtnCB_Spin : null;
        Bar.m_actBtn_SpinStop = BtnCB_SpinStop;
    }

    public void BtnCB_Spin()
    {
        if (Now != Step.WaitSpin)
        {
            SpinRefused();
            return;
        }

        if (bSpinClicked)
        {
            return;
        }

        bStopClicked = false;
        etWait.Cancel();
        if (IsSpinPressHeard)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }

        SpinBegins();
        SetButton(SpinBtnState.Disable);
        Turn();
    }

    public virtual void BtnCB_SpinStop()
    {
        if (IsStopPressHeard)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }

        if (IsByHand)
        {
            bStopClicked = true;
            StopTiming.StopNow();
            Bar.SetBtnState(SpinBtnState.Disable);
            return;
        }

        Bar.ShowStopped(!bSpinClicked && Now is Step.WaitStart or Step.WaitSpin);
    }

    protected override IEnumerator<Wait> Play()
    {
        SetBottomBarBtnCB();
        if (GoesOn)
        {
            yield return Wait.For(PlaySpins());
        }

        yield return Wait.For(PayOut());
    }

    /// <summary>Plays spin after spin, and ends when no further one follows; the first is not asked for.</summary>
    protected IEnumerator<Wait> PlaySpins()
    {
        do
        {
            yield return Wait.For(Spin());
            Now = Step.None;
            yield return Wait.For(ShowResult());
            yield return Wait.Frame;
            yield return Wait.For(ShowWin());
            yield return BeforeNext();
            yield return Wait.Frame;
        }
        while (GoesOn);

        SetButton(SpinBtnState.Disable);
    }

    /// <summary>What happens between the last spin and the collect board.</summary>
    protected virtual IEnumerator<Wait> PayOut() => GameWait.Nothing();

    /// <summary>Makes the reels land one after another; asked before the first spin, and again after <see cref="TakeReels"/>.</summary>
    protected virtual IStopTiming MakeStopTiming() => StopTimingOf(Reels);

    protected ReelStopTiming StopTimingOf(IReelRow reels, Func<int, int>? moreWraps = null) =>
        new(reels) { MayLand = () => MayLand, CanStop = Bar.OfferStop, KeepsTurning = KeepsTurning, MoreWraps = moreWraps };

    /// <summary>While this does not hold, no reel lands and none can be stopped.</summary>
    protected virtual bool MayLand => Hub.gameNetworkBase.bReceiveSpinResponse;

    /// <summary>While this holds, reels land only when the player stops them. It is asked with every step once the reply is here.</summary>
    protected virtual bool KeepsTurning() => false;

    /// <summary>The reels land for the feature from now on, and run on the next tapes.</summary>
    protected virtual void TakeReels()
    {
        _stopTiming = null;
        Reels.SetTapes(Data.nextReelTapeTable);
        for (int reel = 0; reel < Reels.Count; reel++)
        {
            Reels.At(reel).m_iReelNum = reel;
            Reels.At(reel).m_actWaitStopOver = ReelWaitStopCB;
        }
    }

    /// <summary>A reel has reached its place and only swings on; this is when it is heard.</summary>
    protected virtual void ReelWaitStopCB(int reel) => Play(SlotCommonAudioSource.SE_Slot_ReelStop);

    /// <summary>What the landed reels mean, before the win is counted.</summary>
    protected virtual IEnumerator<Wait> ShowResult() => GameWait.Nothing();

    /// <summary>The reels are about to turn.</summary>
    protected virtual void SpinBegins() => Hub.winSymbolSystemBase.WinSymbolInit();

    /// <summary>The reels turn, and the server is asked for their result.</summary>
    protected virtual void Turn()
    {
        bSpinClicked = true;
        StopTiming.Spin();
        Hub.gameNetworkBase.SendSpinRequest(Bar.m_iBetRangeUse);
    }

    /// <summary>Spin was pressed at a moment when nothing can be spun.</summary>
    protected virtual void SpinRefused()
    {
    }

    /// <summary>The next spin may begin.</summary>
    protected virtual void SpinOffered()
    {
    }

    /// <summary>The reels have begun to turn, a frame after <see cref="SpinBegins"/>.</summary>
    protected virtual void ReelsTurn()
    {
    }

    /// <summary>The win of a spin with all that follows from it, before the next spin is offered.</summary>
    protected virtual IEnumerator<Wait> ShowWin() => CountWin();

    /// <summary>Ends when the spin's win has begun to count.</summary>
    protected virtual IEnumerator<Wait> CountWin()
    {
        if (SpinWin <= 0)
        {
            yield break;
        }

        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Game.Cues.BigWinComesAfter;
        }

        Game.ShowWin(SpinWin, Game.AddsWins);
    }

    /// <summary>What the next spin waits for, or the end of the last one.</summary>
    protected virtual Wait BeforeNext() => WinIsShown();

    protected void ShowWinSymbols()
    {
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            Hub.winSymbolSystemBase.ShowWinSymbol();
        }
    }

    protected override void OnFixed()
    {
        if (Now == Step.WaitStop)
        {
            StopTiming.Step();
        }
    }

    /// <summary>Plays one spin, from its offer until the last reel rests.</summary>
    private IEnumerator<Wait> Spin()
    {
        Now = Step.WaitStart;
        SpinOffered();
        SetButton(SpinBtnState.OnlySpin);
        Now = Step.WaitSpin;
        etWait.After(SpinsItselfAfter, SpinByItself);
        yield return Wait.Until(() => bSpinClicked);
        bSpinClicked = false;
        ReelsTurn();
        Now = Step.WaitStop;
        yield return Wait.Until(() => StopTiming.IsOver);
        SetButton(SpinBtnState.Disable);
    }

    private void SpinByItself()
    {
        if (Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
        {
            BtnCB_Spin();
        }
    }
}
