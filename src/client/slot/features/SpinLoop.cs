using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// The loop of whatever is played in spins beside the main game: a press or a second without one, turning, landing, result, win, and again as
/// long as the server says so. Its owner tells it the steps.
/// </summary>
public sealed class SpinLoop(Node node) : Component(node)
{
    private readonly EasingTimer _patience = new(new Node(node, "wait"));
    private IStopTiming _stopTiming = null!;

    /// <summary>The reels were started and the loop has not taken it yet.</summary>
    private bool _isBegun;

    private bool _turns;

    /// <summary>Another spin follows.</summary>
    public required Func<bool> GoesOn { get; init; }

    /// <summary>Makes the reels land one after another; asked each time that the loop begins.</summary>
    public required Func<IStopTiming> StopTiming { get; init; }

    /// <summary>What the landed reels mean, before the win is counted.</summary>
    public required Func<IEnumerator<Wait>> ShowResult { get; init; }

    /// <summary>The win of a spin with all that follows from it, before the next spin is offered.</summary>
    public Func<IEnumerator<Wait>> EndSpin { get; init; } = GameWait.Nothing;

    /// <summary>What the next spin waits for, or the end of the last one; without it for the win to be shown.</summary>
    public Func<Wait>? BeforeNext { get; init; }

    /// <summary>What happens after the last spin.</summary>
    public Func<IEnumerator<Wait>> PayOut { get; init; } = GameWait.Nothing;

    /// <summary>Seconds after which the next spin begins without a press.</summary>
    public Func<float> SpinsItselfAfter { get; init; } = static () => 1;

    /// <summary>The button clicks when a spin begins.</summary>
    public Func<bool> IsSpinHeard { get; init; } = static () => true;

    /// <summary>A press on stop clicks; without it as in the main game.</summary>
    public Func<bool>? IsStopHeard { get; init; }

    /// <summary>The next spin may begin.</summary>
    public Action? Offered { get; init; }

    /// <summary>The reels are about to turn.</summary>
    public Action? Begins { get; init; }

    /// <summary>The reels have begun to turn, a frame after <see cref="Begins"/>.</summary>
    public Action? Turns { get; init; }

    /// <summary>Stop was pressed; with automatic spins that only ends those.</summary>
    public Action? StopPressed { get; init; }

    /// <summary>Spin was pressed at a moment when nothing can be spun.</summary>
    public Action? Refused { get; set; }

    /// <summary>Seconds from the press to the turning reels, told when a spin begins.</summary>
    public float TurnsAfter { get; set; }

    /// <summary>The next spin may begin.</summary>
    public bool IsOffered { get; private set; }

    /// <summary>The player has stopped this spin.</summary>
    public bool IsStopped { get; private set; }

    private FeatureMainGame Game => field ??= FeatureMainGame.Of(Node);

    private ISlotGameManager Hub => Game.slotGameManager;

    private BarBottomGame Bar => Hub.barBottomGame;

    /// <summary>Gives the bar's buttons to the loop.</summary>
    public void TakeButtons() => (Bar.m_actBtn_Spin, Bar.m_actBtn_SpinStop) = (Press, Stop);

    /// <summary>Begins the next spin, if one is offered.</summary>
    public void Press()
    {
        if (!IsOffered)
        {
            Refused?.Invoke();
            return;
        }

        IsOffered = IsStopped = false;
        _patience.Cancel();
        if (IsSpinHeard())
        {
            Click();
        }

        Begins?.Invoke();
        Bar.SetUnlessAutomatic(SpinBtnState.Disable);
        if (TurnsAfter > 0)
        {
            Delay(TurnsAfter, Turn);
        }
        else
        {
            Turn();
        }
    }

    /// <summary>Plays the spins that are left, if any, and pays them out.</summary>
    public IEnumerator<Wait> Play()
    {
        TakeButtons();
        if (GoesOn())
        {
            yield return Wait.For(PlaySpins());
        }

        yield return Wait.For(PayOut());
    }

    /// <summary>Plays spin after spin, and ends when no further one follows; the first is not asked for.</summary>
    public IEnumerator<Wait> PlaySpins()
    {
        _stopTiming = StopTiming();
        do
        {
            Offered?.Invoke();
            Bar.SetUnlessAutomatic(SpinBtnState.OnlySpin);
            IsOffered = true;
            _patience.After(SpinsItselfAfter(), SpinByItself);
            yield return Wait.Until(() => _isBegun);
            _isBegun = false;
            Turns?.Invoke();
            _turns = true;
            yield return Wait.Until(() => _stopTiming.IsOver);
            _turns = false;
            Bar.SetUnlessAutomatic(SpinBtnState.Disable);
            yield return Wait.For(ShowResult());
            yield return Wait.Frame;
            yield return Wait.For(EndSpin());
            yield return BeforeNext?.Invoke() ?? Hub.WinIsShown();
            yield return Wait.Frame;
        }
        while (GoesOn());

        Bar.SetUnlessAutomatic(SpinBtnState.Disable);
    }

    /// <summary>Lands reels one after another once the reply is here, and lets the player stop them.</summary>
    /// <param name="reels">The reels.</param>
    /// <param name="moreWraps">As <see cref="ReelStopTiming.MoreWraps"/>.</param>
    /// <param name="mayLand">What has to hold besides, for example that a show is over.</param>
    /// <param name="keepsTurning">As <see cref="ReelStopTiming.KeepsTurning"/>.</param>
    public ReelStopTiming StopTimingOf(IReelRow reels, Func<int, int>? moreWraps = null, Func<bool>? mayLand = null, Func<bool>? keepsTurning = null) => new(reels)
    {
        MayLand = () => Hub.gameNetworkBase.bReceiveSpinResponse && mayLand?.Invoke() != false,
        CanStop = Bar.OfferStop,
        MoreWraps = moreWraps,
        KeepsTurning = keepsTurning,
    };

    /// <summary>Reels run on the next tapes from now on, and land for the feature.</summary>
    /// <param name="reels">The reels.</param>
    /// <param name="landed">A reel has reached its place and only swings on; this is when it is heard.</param>
    public void TakeReels(IReelRow reels, Action<int>? landed = null)
    {
        reels.SetTapes(Hub.slotGameData.nextReelTapeTable);
        for (int reel = 0; reel < reels.Count; reel++)
        {
            reels.At(reel).m_iReelNum = reel;
            reels.At(reel).m_actWaitStopOver = landed ?? (_ => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop));
            reels.At(reel).m_actStopOver = null;
        }
    }

    /// <summary>Counts what a spin has won, after a moment in which a big win is looked at. Ends when the count has begun.</summary>
    public IEnumerator<Wait> CountWin(decimal win)
    {
        if (win <= 0)
        {
            yield break;
        }

        if (Hub.slotGameData.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Game.Cues.BigWinComesAfter;
        }

        Game.ShowWin(win, Game.AddsWins);
    }

    protected override void OnFixed()
    {
        if (_turns)
        {
            _stopTiming.Step();
        }
    }

    /// <summary>The reels turn, and the server is asked for their result.</summary>
    private void Turn()
    {
        _isBegun = true;
        _stopTiming.Spin();
        Hub.gameNetworkBase.SendSpinRequest(Bar.m_iBetRangeUse);
    }

    private void Stop()
    {
        if (IsStopHeard?.Invoke() ?? Game.IsStopPressHeard)
        {
            Click();
        }

        if (Bar.m_bIsAutoSpin)
        {
            Bar.ShowStopped(IsOffered);
        }
        else
        {
            IsStopped = true;
            _stopTiming.StopNow();
            Bar.SetBtnState(SpinBtnState.Disable);
        }

        StopPressed?.Invoke();
    }

    private void SpinByItself()
    {
        if (Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
        {
            Press();
        }
    }

    private void Click() => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
}
