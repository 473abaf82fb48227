/*
 * Uses an EasingFloat purely as a clock: its value stays 0 and only its bFinish is looked at.
 */
namespace Kavora.Client;

/// <summary>Calls back after some seconds.</summary>
public class EasingTimer(Node node) : EasingRun(node)
{
    public EasingFloat efTimer = new();

    public void SetInformation(float time, bool bAutoStart = true, bool bLoop = false, EaseType ease = EaseType.Linear)
    {
        // Creation would mark a timer without a time as finished, so it must come before Arm.
        EnsureCreated();
        efTimer.SetInformation(time, 0, 0, ease);
        Arm(bAutoStart, bLoop);
    }

    public void SetInformationWithCallback(float time, bool bAutoStart, bool bLoop, Action? callback, EaseType ease = EaseType.Linear)
    {
        actFinishCB = callback;
        SetInformation(time, bAutoStart, bLoop, ease);
    }

    /// <summary>Stops the timer and leaves the time where it was.</summary>
    public void Stop() => Halt();

    protected override void Create()
    {
        // A timer with no time set rests as finished until it is armed, while one that has a time
        // keeps its enabled state.
        if (efTimer.fTotalTime == 0)
        {
            Enabled = false;
            bIsFinish = true;
        }
    }

    protected override void Rewind() => efTimer.SetInit();

    protected override bool Advance()
    {
        efTimer.FloatUpdate();
        return efTimer.bFinish;
    }
}
