namespace Kavora.Client;

/// <summary>Waits that count only the frames in which a pause level may run.</summary>
public class WaitSeconds(GamePauseSystem.ActType pauseLevel)
{
    public delegate float GetWaitSecondFunc();

    private readonly GamePauseSystem.ActType _pauseLevel = pauseLevel;

    public IEnumerator<Wait> WaitWithStaticSeconds(float fixedSeconds) => WaitWithDynamicSeconds(() => fixedSeconds);

    /// <summary>The target is read anew on each running frame.</summary>
    public IEnumerator<Wait> WaitWithDynamicSeconds(GetWaitSecondFunc waitSecondFunc)
    {
        // Counted in a double, so that sixty frames of a sixtieth make a second.
        double timer = 0;
        while (timer < waitSecondFunc() - 1e-5)
        {
            while (!GamePauseSystem.CheckActTypeCanRun(_pauseLevel))
            {
                yield return Wait.Frame;
            }

            timer += App.World.Delta;
            yield return Wait.Frame;
        }
    }
}
