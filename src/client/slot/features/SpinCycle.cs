using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A feature that is played in spins: a press or a second without one, turning, landing, result, win, and again as long as the server
/// says so.
/// </summary>
public abstract class SpinCycle(Node node) : SlotFeature(node)
{
    private IStopTiming? _landing;

    protected enum Step
    {
        None = 0,
        WaitStart = 1,
        WaitSpin = 2,
        WaitStop = 3,
        ShowResult = 4,
        ShowWin = 5,
        CheckState = 6,
        WaitFinish = 7,
    }

    /// <summary>Runs until the next spin begins by itself.</summary>
    public readonly EasingTimer etWait = new(new Node(node, "wait"));

    /// <summary>A spin was started and the loop has not taken it yet.</summary>
    public bool bSpinClicked;

    /// <summary>The player stopped this spin.</summary>
    public bool bStopClicked;

    protected Step Now { get; set; }

    /// <summary>The last spin has been played.</summary>
    protected bool IsFinished { get; private set; }

    /// <summary>What the next reply calls this feature.</summary>
    protected abstract Gs.EnumGameType Kind { get; }

    /// <summary>Another spin follows on these reels.</summary>
    protected virtual bool GoesOn => Data.nextGameType == Kind;

    /// <summary>Seconds after which the next spin begins without a press.</summary>
    protected virtual float SpinsItselfAfter => 1;

    /// <summary>Where <see cref="Play()"/> enters the loop.</summary>
    protected virtual Step FirstStep => GoesOn ? Step.WaitStart : Step.WaitFinish;

    /// <summary>The row that <see cref="TakeReels"/> takes; it may be another one each time.</summary>
    protected virtual IReelRow Reels => Hub.MainReels;

    /// <summary>What is counted on the bar after a spin. Free games pay spin by spin, a respin at its end.</summary>
    protected virtual decimal SpinWin => Kind is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree ? Data.decWinNum : 0;

    /// <summary>The win goes on top of what the bar shows.</summary>
    protected virtual bool AddsWin => true;

    /// <summary>A spin begins with the click of the button.</summary>
    protected virtual bool IsSpinHeard => true;

    private IStopTiming Landing => _landing ??= MakeLanding();

    /// <summary>The bar's buttons belong to the feature.</summary>
    public void SetBottomBarBtnCB()
    {
        Bar.m_actBtn_Spin = BtnCB_Spin;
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

        bSpinClicked = true;
        bStopClicked = false;
        etWait.Cancel();
        if (IsSpinHeard)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }

        SpinBegins();
        Landing.Spin();
        SetButton(SpinBtnState.Disable);
        Hub.gameNetworkBase.SendSpinRequest(Bar.m_iBetRangeUse);
    }

    public virtual void BtnCB_SpinStop()
    {
        if (Game.Cues.IsStopHeard)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }

        if (IsByHand)
        {
            bStopClicked = true;
            Landing.StopNow();
            Bar.SetBtnState(SpinBtnState.Disable);
            return;
        }

        bool canSpin = !bSpinClicked && Now is Step.WaitStart or Step.WaitSpin;
        Bar.SetBtnState(Bar.m_goMoneyRollImmediatelyBtn.Active || canSpin ? SpinBtnState.OnlySpin : SpinBtnState.Disable);
    }

    protected override IEnumerator<Wait> Play()
    {
        SetBottomBarBtnCB();
        IsFinished = false;
        Now = FirstStep;
        yield return Wait.Until(() => IsFinished);
        SetButton(SpinBtnState.Disable);
        yield return Wait.For(PayOut());
    }

    /// <summary>From the last spin to the collect board.</summary>
    protected virtual IEnumerator<Wait> PayOut() => GameWait.Nothing();

    /// <summary>Makes the reels land one after another; asked before the first spin, and again after <see cref="TakeReels"/>.</summary>
    protected virtual IStopTiming MakeLanding() => new ReelStopTiming(Reels) { HasResult = HasResult, CanStop = OfferStop, IsHeld = HoldsReels };

    protected GridStopTiming LandingOf(IReelGrid cells) => new(cells) { HasResult = HasResult, CanStop = OfferStop };

    /// <summary>No reel lands and none can be stopped before this holds.</summary>
    protected virtual bool HasResult() => Hub.gameNetworkBase.bReceiveSpinResponse;

    /// <summary>Asked with every step once the reply is here; no reel lands by itself as long as it holds.</summary>
    protected virtual bool HoldsReels() => false;

    /// <summary>The reels land for the feature from now on, and run on the next tapes.</summary>
    protected virtual void TakeReels()
    {
        _landing = null;
        Reels.SetTapes(Data.nextReelTapeTable);
        for (int reel = 0; reel < Reels.Count; reel++)
        {
            Reels.At(reel).m_iReelNum = reel;
            Reels.At(reel).m_actWaitStopOver = ReelWaitStopCB;
        }
    }

    protected virtual void ReelWaitStopCB(int reel) => Play(SlotCommonAudioSource.SE_Slot_ReelStop);

    /// <summary>The feature has played its last spin.</summary>
    protected virtual void Finish() => IsFinished = true;

    protected abstract IEnumerator<Wait> ShowResult();

    /// <summary>The reels are about to turn.</summary>
    protected virtual void SpinBegins() => Hub.winSymbolSystemBase.WinSymbolInit();

    /// <summary>Spin was pressed at a moment when nothing can be spun.</summary>
    protected virtual void SpinRefused()
    {
    }

    /// <summary>The next spin may begin.</summary>
    protected virtual void SpinOffered()
    {
    }

    /// <summary>The loop has taken the spin.</summary>
    protected virtual void SpinTaken()
    {
    }

    protected virtual IEnumerator<Wait> ShowWin()
    {
        if (SpinWin <= 0)
        {
            yield break;
        }

        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Seconds(Game.Cues.BeforeBigWin);
        }

        Game.ShowWin(SpinWin, AddsWin);
    }

    protected void ShowWinSymbols()
    {
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            Hub.winSymbolSystemBase.ShowWinSymbol();
        }
    }

    protected void OfferStop()
    {
        if (IsByHand && Bar.m_SpinBtnType != SpinBtnState.Stop)
        {
            Bar.SetBtnState(SpinBtnState.Stop);
        }
    }

    protected override void OnFixed()
    {
        if (Now == Step.WaitStop && GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            Landing.Step();
        }
    }

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            return;
        }

        switch (Now)
        {
            case Step.WaitStart:
                SpinOffered();
                SetButton(SpinBtnState.OnlySpin);
                etWait.SetInformationWithCallback(SpinsItselfAfter, true, false, SpinByItself);
                Now = Step.WaitSpin;
                break;
            case Step.WaitSpin when bSpinClicked:
                bSpinClicked = false;
                SpinTaken();
                Now = Step.WaitStop;
                break;
            case Step.WaitStop when Landing.IsOver:
                SetButton(SpinBtnState.Disable);
                RunStep(ShowResult(), Step.ShowWin);
                break;
            case Step.ShowWin:
                RunStep(ShowWin(), Step.CheckState);
                break;
            case Step.CheckState:
                Now = Step.None;
                Run(CheckState());
                break;
            case Step.WaitFinish:
                Now = Step.None;
                Finish();
                break;
        }
    }

    private void SpinByItself()
    {
        if (Now == Step.WaitSpin && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
        {
            BtnCB_Spin();
        }
    }

    /// <summary>The loop stands while a step is shown.</summary>
    private void RunStep(IEnumerator<Wait> step, Step next)
    {
        Now = Step.None;
        Run(RunThen(step, next));
    }

    private IEnumerator<Wait> RunThen(IEnumerator<Wait> step, Step next)
    {
        yield return Wait.For(step);
        Now = next;
    }

    private IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        Now = GoesOn ? Step.WaitStart : Step.WaitFinish;
    }
}
