/*
 * Runs one spin of all the grids. Spin starts those that are not full and a sequence that waits
 * for the server's reply, then lands them in array order; Step must be called regularly to move
 * the reels and to offer the stop while they land. The sequence or StopNow finishes through End,
 * which sets the flags that IsOver reads together with the reels' rest.
 */
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>Lands the grids one after another from MINI on. One that lacks a single cell is held in suspense under lightning.</summary>
internal sealed class SurgeStopTiming(Component owner, G031_GameManager hub, SurgeGrid[] grids, Action offerStop) : IStopTiming
{
    private const float NormalStopReelTime = .01f;
    private const float SpecialStopReelTime = 1.8f;
    private const float DrawGridFxTime = .735f;
    private const float WaitPowerReelStopTimer = .9f;

    private StepTask? _sequence;
    private bool _isLanding;
    private bool _isLanded;

    /// <summary>The last power reel may still turn, and can no longer be stopped.</summary>
    public bool IsOver => _isLanded && Array.TrueForAll(grids, static grid => grid.Rests);

    public void Spin()
    {
        _isLanded = false;
        foreach (var grid in grids.Where(grid => !grid.IsFull))
        {
            grid.Spin();
        }

        _sequence = owner.Run(WaitReelStop());
    }

    public void Step()
    {
        Array.ForEach(grids, grid => grid.Manager.ReelUpdate());
        if (_isLanding)
        {
            offerStop();
        }
    }

    public void StopNow()
    {
        // Before the reply there are no results to land on, and after End there is nothing left to
        // stop, so both cases are ignored.
        if (_isLanding)
        {
            // The sequence goes first, or it would go on landing cells and come to End a second
            // time.
            _sequence!.Stop();
            Array.ForEach(grids, grid => grid.StopImmediately());
            End();
        }
    }

    private IEnumerator<Wait> WaitReelStop()
    {
        yield return hub.gameNetworkBase.Reply();
        _isLanding = true;
        // Chosen once, before any cell lands, so a grid that fills up on the way keeps its place.
        // If none is left, the loop is skipped and End follows at once.
        var turning = Array.FindAll(grids, static grid => !grid.IsFull);
        foreach (var grid in turning)
        {
            Array.ForEach(grids, other => other.SetReelSize(other == grid));
            if (grid.IsReady)
            {
                yield return Wait.For(HoldInSuspense(grid));
            }
            else
            {
                yield return NormalStopReelTime;
            }

            bool isLast = grid == turning[^1];
            yield return Wait.For(grid.Land(WaitPowerReelStopTimer, isLast));
            if (isLast)
            {
                break;
            }

            // The frames and the next grid wait for the power reels. The last grid has left the
            // loop before this, so its power reel may turn on after End.
            yield return Wait.While(() => grid.HasTurningPowerReel);
            hub.soundSystem.Stop(Sound.G031_LSE_PowerReel_SpinLoop);
            hub.panelManager.InitDrawCardLightningFx();
            grid.ShowFrames();
        }

        End();
    }

    private IEnumerator<Wait> HoldInSuspense(SurgeGrid grid)
    {
        grid.HoldInSuspense();
        hub.panelManager.ShowDrawCardLightningFx(grid);
        hub.soundSystem.Play(Sound.G031_SE_Surgecoin_ReadyHand);
        yield return DrawGridFxTime;
        grid.ShowMissingCell();
        // The rest of the suspense: 1.8 - 0.735 = 1.065, so that both waits make 1.8 together.
        yield return SpecialStopReelTime - DrawGridFxTime;
    }

    private void End()
    {
        (_isLanding, _isLanded) = (false, true);
        hub.panelManager.InitDrawCardLightningFx();
    }
}
