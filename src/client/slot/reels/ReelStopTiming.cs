namespace Kavora.Client;

/// <summary>
/// Lands the reels of a row one after another: the first after its wraps since the start, each further one after its own. A reel
/// that may complete something big is held in suspense. Runs on the fixed step.
/// </summary>
public sealed class ReelStopTiming(IReelRow reels) : IStopTiming
{
    private bool _stopped;

    /// <summary>A spin is under way.</summary>
    private bool _turns;

    /// <summary>Some of the reels of <see cref="Before"/> have not been ordered to land yet.</summary>
    private bool _waits;

    /// <summary>No reel lands and none can be stopped before this holds, as a rule when the reply is here.</summary>
    public required Func<bool> MayLand { get; init; }

    /// <summary>The reels ran long enough for the player to stop them. Called with every step until all are landing.</summary>
    public Action? CanStop { get; init; }

    /// <summary>Added to the wraps that a reel waits for, for example the rest of a tall symbol.</summary>
    public Func<int, int>? MoreWraps { get; init; }

    /// <summary>A reel begins to be held in suspense; the answer is the next one that is, or -1. None comes after the last.</summary>
    public Func<int, int>? FocusBegins { get; init; }

    /// <summary>While this holds, for example during a show, reels land only when the player stops them.</summary>
    public Func<bool>? KeepsTurning { get; init; }

    /// <summary>Reels that land first; these follow them as any reel follows the one before it.</summary>
    public IReelRow? Before { get; init; }

    /// <summary>The player's stop has landed all reels.</summary>
    public Action? Stopped { get; init; }

    public bool IsOver => reels.At(reels.Count - 1).m_bReelStop;

    public void Spin()
    {
        _stopped = false;
        _waits = Before is not null;
        reels.m_iReelStopCount = 0;
        reels.m_iNextChangeSymbolCount = reels.m_iFirstStopTimes;
        reels.iStopFinishReel = reels.Count;
        reels.m_bWaitShowFocusReel = false;
        reels.m_iFocusReel = -1;
        reels.ReelDistanceInit();
        reels.SpinReel();
        _turns = true;
    }

    /// <summary>One fixed step: moves the reels, then orders the next one to land when its time has come.</summary>
    public void Step()
    {
        reels.ReelUpdate();
        if (_turns && IsOver)
        {
            _turns = false;
            LookBack();
        }

        if (_stopped || reels.m_iReelStopCount == reels.Count || !MayLand())
        {
            return;
        }

        if (reels.At(0).m_iChangeSymbolCount >= reels.m_iCanShowStopTimes)
        {
            CanStop?.Invoke();
        }

        if (KeepsTurning?.Invoke() == true || _waits && Before!.m_iReelStopCount < Before.Count)
        {
            return;
        }

        if (_waits)
        {
            _waits = false;
            reels.At(0).m_iChangeSymbolCount = 0;
            reels.m_iNextChangeSymbolCount = reels.m_iRestStopTimes;
        }

        int next = reels.m_iReelStopCount;
        if (reels.m_bWaitShowFocusReel)
        {
            if (IsLanded(next - 1))
            {
                reels.m_iNextChangeSymbolCount = reels.m_iFocusStopTimes;
                reels.m_bWaitShowFocusReel = false;
                reels.m_iFocusReel = FocusBegins?.Invoke(next) ?? -1;
            }
        }
        else if (reels.At(next).m_iChangeSymbolCount >= reels.m_iNextChangeSymbolCount)
        {
            Land(next);
        }
    }

    /// <summary>The player's stop: every reel that still moves lands at once.</summary>
    public void StopNow()
    {
        _stopped = true;
        reels.iStopFinishReel = 0;
        while (reels.iStopFinishReel < reels.Count && IsLanded(reels.iStopFinishReel))
        {
            reels.iStopFinishReel++;
        }

        reels.StopReelImmediately();
        Stopped?.Invoke();
    }

    /// <summary>Logs a result to which not every reel has turned in sight. Single cells may be covered, their ground never is.</summary>
    private void LookBack()
    {
        var ground = reels.At(0).Node.Parent!;
        string? flaw = !Enumerable.Range(0, reels.Count).All(reel => reels.At(reel).HasTurned) ? "without having turned"
            : ground is not { IsSeen: true, WorldAlpha: > 0 } ? "unseen" : null;
        if (flaw is not null)
        {
            ground.World.Log.Error($"{ground.Path} ends its spin {flaw}", reels.At(0));
        }
    }

    private bool IsLanded(int reel) => reels.At(reel) is { m_bReelStop: true } or { reelStep: ReelData.ReelStep.Stop };

    private void Land(int reel)
    {
        reels.SetReelResultAndStop(reel);
        int next = ++reels.m_iReelStopCount;
        if (next == reels.Count)
        {
            return;
        }

        reels.At(next).m_bCanCountChangeSymbol = true;
        if (next == reels.m_iFocusReel)
        {
            reels.m_bWaitShowFocusReel = true;
        }
        else
        {
            reels.m_iNextChangeSymbolCount = reels.m_iRestStopTimes + (MoreWraps?.Invoke(next) ?? 0);
        }
    }
}
