namespace Kavora.Client;

public static class TimerWaits
{
    /// <summary>A wait for a task that stands still while the game is paused.</summary>
    public static Wait For(this EasingTimer timer, float seconds)
    {
        timer.SetInformationWithCallback(seconds, true, false, null);
        return Wait.While(() => timer.Enabled);
    }
}
