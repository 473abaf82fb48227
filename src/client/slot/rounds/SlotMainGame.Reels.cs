using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>How the reels turn and land.</summary>
public abstract partial class SlotMainGame
{
    private ReelStopTiming _stopTiming = null!;

    /// <summary>The reels that turn now.</summary>
    protected abstract IReelRow Reels { get; }

    /// <summary>No reel lands and none can be stopped before this holds.</summary>
    protected virtual bool MayLand => Link.bReceiveSpinResponse;

    /// <summary>The stop button is offered in this spin.</summary>
    protected virtual bool MayStop => true;

    /// <summary>Shows each reel that is held back, until it lands. Without it only the first one is held, and nothing tells the player.</summary>
    protected virtual ReelSuspense? Suspense { get; init; }

    /// <summary>The reel that lands next, as long as one turns.</summary>
    internal ReelBase? NextToLand
    {
        get
        {
            for (int i = 0; slotStateBase.m_slotState == SlotGameState.WaitStop && i < Reels.Count; i++)
            {
                if (!Reels.At(i).m_bReelStop)
                {
                    return Reels.At(i);
                }
            }

            return null;
        }
    }

    protected override void OnFixed()
    {
        if (slotStateBase.m_slotState == SlotGameState.WaitStop)
        {
            MoveReels();
        }
    }

    /// <summary>Ties the landing to the reels that turn now; a machine that changes them calls it again.</summary>
    protected void TakeReels()
    {
        _stopTiming = new ReelStopTiming(Reels)
        {
            MayLand = () => MayLand,
            CanStop = OfferStop,
            FocusBegins = HoldBack,
            KeepsTurning = KeepsTurning,
            MoreWraps = MoreWraps,
            Stopped = ReelsStopped,
        };
        for (int i = 0; i < Reels.Count; i++)
        {
            Reels.At(i).m_iReelNum = i;
            Reels.At(i).m_actWaitStopOver = LandReel;
        }
    }

    /// <summary>The reels are about to turn.</summary>
    protected virtual void SpinBegins()
    {
    }

    /// <summary>The player has stopped the reels, in whatever is played on them, and all have landed.</summary>
    protected virtual void ReelsStopped()
    {
    }

    /// <summary>A reel begins to be held in suspense; the answer is the next one that is, or -1. None comes after the last.</summary>
    protected virtual int FocusBegins(int reel)
    {
        Suspense?.Begin(reel);
        return Suspense is null ? -1 : reel + 1;
    }

    /// <summary>Asked with every step once the reply is here. While it holds, reels land only when the player stops them.</summary>
    protected virtual bool KeepsTurning() => false;

    /// <summary>How much longer or shorter than usual a reel turns after the one before it.</summary>
    protected virtual int MoreWraps(int reel) => 0;

    /// <summary>What the main reels call when one of them lands.</summary>
    protected void LandReel(int reel)
    {
        Suspense?.End(reel);
        ReelWaitStopCB(reel);
    }

    /// <summary>A reel has reached its place and only swings on; this is when it is heard.</summary>
    protected virtual void ReelWaitStopCB(int reel) => Play(SlotCommonAudioSource.SE_Slot_ReelStop);

    private void TurnReels()
    {
        bStopClicked = false;
        SpinBegins();
        _stopTiming.Spin();
    }

    private void MoveReels()
    {
        _stopTiming.Step();
        FollowSuspense();
    }

    /// <summary>Lands all reels that still turn at once.</summary>
    public void StopReels()
    {
        bStopClicked = true;
        _stopTiming.StopNow();
    }

    private void OfferStop()
    {
        if (MayStop)
        {
            Bar.OfferStop();
        }
    }
}
