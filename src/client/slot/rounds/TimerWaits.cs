using Kavora.Host;

namespace Kavora.Client;

public static class TimerWaits
{
    /// <summary>Sets the timer anew and waits for it; it stands still while the game may not run.</summary>
    public static Wait Lasts(this EasingTimer timer, float seconds)
    {
        timer.SetInformationWithCallback(seconds, true, false, null);
        return Wait.While(() => timer.Enabled);
    }
}
