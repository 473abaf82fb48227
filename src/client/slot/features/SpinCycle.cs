using Kavora.Host;

namespace Kavora.Client;

/// <summary>
/// Spins of a feature while the machine's main states wait: a press or a second without one, turning, landing, result, win, and again as
/// long as the server says so.
/// </summary>
public abstract class SpinCycle(Node node) : Component(node)
{

    private IStopTiming _landing = null!;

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

    [Scene] public EasingTimer etWait = null!;

    /// <summary>A spin was started and the loop has not taken it yet.</summary>
    public bool bSpinClicked;

    /// <summary>The player stopped this spin.</summary>
    public bool bStopClicked;

    protected Step Now { get; set; }

    protected abstract GameHub Hub { get; }

    /// <summary>What the next reply calls this feature.</summary>
    protected abstract Gs.EnumGameType Kind { get; }

    /// <summary>Another spin follows on these reels.</summary>
    protected virtual bool GoesOn => Data.nextGameType == Kind;

    /// <summary>Seconds after which the next spin begins without a press.</summary>
    protected virtual float SpinsItselfAfter => 1;

    protected BarBottomGame Bar => Hub.barBottomGame;

    protected ISlotGameData Data => Hub.slotGameData;

    protected bool IsByHand => !Bar.m_bIsAutoSpin;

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
        SpinBegins();
        _landing.Spin();
        SetButton(SpinBtnState.Disable);
        Hub.gameNetworkBase.SendSpinRequest(Bar.m_iBetRangeUse);
    }

    public virtual void BtnCB_SpinStop()
    {
        if (IsByHand)
        {
            bStopClicked = true;
            _landing.StopNow();
            Bar.SetBtnState(SpinBtnState.Disable);
            return;
        }

        bool canSpin = !bSpinClicked && Now is Step.WaitStart or Step.WaitSpin;
        Bar.SetBtnState(Bar.m_goMoneyRollImmediatelyBtn.Active || canSpin ? SpinBtnState.OnlySpin : SpinBtnState.Disable);
    }

    /// <summary>Makes the reels land one after another.</summary>
    protected abstract IStopTiming MakeLanding();

    /// <summary>The feature has played its last spin.</summary>
    protected abstract void Finish();

    protected abstract IEnumerator<Wait> ShowResult();

    /// <summary>The reels are about to turn.</summary>
    protected virtual void SpinBegins()
    {
    }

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
        yield break;
    }

    /// <summary>What the win still shows must end before the next spin.</summary>
    protected Wait WinIsShown() => Hub.WinIsShown();

    protected Wait Seconds(float seconds) => etWait.WaitFor(seconds);

    protected void SetButton(SpinBtnState state)
    {
        if (IsByHand)
        {
            Bar.SetBtnState(state);
        }
    }

    protected void OfferStop()
    {
        if (IsByHand && Bar.m_SpinBtnType != SpinBtnState.Stop)
        {
            Bar.SetBtnState(SpinBtnState.Stop);
        }
    }

    protected override void OnCreated() => _landing = MakeLanding();

    protected override void OnFixed()
    {
        if (Now == Step.WaitStop && GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            _landing.Step();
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
            case Step.WaitStop when _landing.IsOver:
                SetButton(SpinBtnState.Disable);
                Play(ShowResult(), Step.ShowWin);
                break;
            case Step.ShowWin:
                Play(ShowWin(), Step.CheckState);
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
    private void Play(IEnumerator<Wait> step, Step next)
    {
        Now = Step.None;
        Run(PlayThen(step, next));
    }

    private IEnumerator<Wait> PlayThen(IEnumerator<Wait> step, Step next)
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
