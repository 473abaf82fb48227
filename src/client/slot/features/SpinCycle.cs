namespace Kavora.Client;

/// <summary>A feature that is played in spins and pays at their end, as respins do.</summary>
public abstract class SpinCycle : SlotFeature
{
    protected SpinCycle(Node node)
        : base(node) => Loop = new SpinLoop(node)
        {
            GoesOn = () => GoesOn,
            StopTiming = MakeStopTiming,
            ShowResult = ShowResult,
            EndSpin = EndSpin,
            BeforeNext = BeforeNext,
            PayOut = PayOut,
            SpinsItselfAfter = () => SpinsItselfAfter,
            IsSpinHeard = () => IsSpinPressHeard,
            IsStopHeard = () => IsStopPressHeard,
            Offered = SpinOffered,
            Begins = SpinBegins,
            Turns = ReelsTurn,
        };

    public SpinLoop Loop { get; }

    /// <summary>What the next reply calls this feature.</summary>
    protected abstract Gs.EnumGameType GameType { get; }

    /// <summary>Another spin follows on these reels.</summary>
    protected bool GoesOn => Data.nextGameType == GameType;

    /// <summary>Seconds after which the next spin begins without a press.</summary>
    protected virtual float SpinsItselfAfter => 1;

    /// <summary>The button clicks when a spin begins.</summary>
    protected virtual bool IsSpinPressHeard => true;

    /// <summary>A press on stop clicks.</summary>
    protected virtual bool IsStopPressHeard => Game.IsStopPressHeard;

    protected override IEnumerator<Wait> Play() => Loop.Play();

    /// <summary>Makes the reels land one after another, as a rule with <see cref="SpinLoop.StopTimingOf"/>.</summary>
    protected abstract IStopTiming MakeStopTiming();

    /// <summary>The next spin may begin.</summary>
    protected virtual void SpinOffered()
    {
    }

    /// <summary>The reels are about to turn.</summary>
    protected virtual void SpinBegins() => Hub.winSymbolSystemBase.WinSymbolInit();

    /// <summary>The reels have begun to turn, a frame after <see cref="SpinBegins"/>.</summary>
    protected virtual void ReelsTurn()
    {
    }

    /// <summary>What the landed reels mean.</summary>
    protected abstract IEnumerator<Wait> ShowResult();

    /// <summary>What follows from the result, before the next spin is offered.</summary>
    protected virtual IEnumerator<Wait> EndSpin() => GameWait.Nothing();

    /// <summary>What the next spin waits for, or the end of the last one.</summary>
    protected virtual Wait BeforeNext() => WinIsShown();

    /// <summary>What happens between the last spin and the collect board.</summary>
    protected virtual IEnumerator<Wait> PayOut() => GameWait.Nothing();
}
