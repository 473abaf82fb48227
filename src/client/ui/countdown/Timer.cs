/*
 * Counts ticks on the fixed step and reports them to the callbacks given to start and to the
 * public actions. OnFixed adds up scaled time and counts a tick once both delay and interval have
 * passed; the last tick goes to Complete, which stops the timer, reports and may remove it. stop
 * keeps time and count, so start without arguments goes on from there, while restart and the other
 * start overloads begin at zero.
 */
namespace Kavora.Client;

/// <summary>Ticks in fixed steps. A tick that comes late moves the next ones with it.</summary>
public class Timer(Node node) : Component(node)
{
    public delegate void TimerCallback(Timer timer);

    /// <summary>
    /// Keeps rounding in the summed steps from pushing a tick into the next step.
    /// </summary>
    private const double Tolerance = 1e-5;

    /// <summary>Seconds before the first tick may come.</summary>
    public float delay;
    public float interval = 1;

    /// <summary>Ticks until it is complete; 0 or less never ends.</summary>
    public int repeatCount = 1;
    /// <summary>
    /// Decides on the first frame whether the timer runs; start and stop set it too, so a call made
    /// before that frame still holds.
    /// </summary>
    public bool autoStart;

    /// <summary>The timer goes away when it is complete.</summary>
    public bool autoDestory = true;
    public int currentCount;
    public Action? onIntervalEvent;
    public Action? onCompleteEvent;

    private double _time;
    private double _lastTime;
    private TimerCallback? _onIntervalCall;
    private TimerCallback? _onCompleteCall;
    private Action? _completeAction;

    /// <summary>Seconds since the last reset.</summary>
    public float currentTime => (float)_time;

    public void start()
    {
        autoStart = true;
        Enabled = true;
    }

    public void start(float time, TimerCallback? onComplete) => start(time, 1, null, onComplete);

    public void start(float interval, int repeatCount, TimerCallback? onComplete) => start(interval, repeatCount, null, onComplete);

    public void start(float interval, int repeatCount, TimerCallback? onInterval, TimerCallback? onComplete)
    {
        this.interval = interval;
        this.repeatCount = repeatCount;
        // Both are replaced on each such start, and null clears them; the public actions and the
        // one from SetAction stay.
        _onIntervalCall = onInterval;
        _onCompleteCall = onComplete;
        restart();
    }

    public void stop()
    {
        autoStart = false;
        Enabled = false;
    }

    public void reset()
    {
        _time = _lastTime = 0;
        currentCount = 0;
    }

    public void restart()
    {
        reset();
        start();
    }

    public void SetAction(Action? act) => _completeAction = act;

    protected override void OnFirstFrame() => Enabled = autoStart;

    protected override void OnFixed()
    {
        _time += World.Step * World.TimeScale;
        // Both limits must be met: with delay 3 and interval 1 the first tick comes at 3 seconds
        // and the next at 4; with delay 0.5 the first comes at 1.
        if (_time < delay - Tolerance || _time - _lastTime < interval - Tolerance)
        {
            return;
        }

        _lastTime = _time;
        currentCount++;
        if (repeatCount > 0 && currentCount >= repeatCount)
        {
            // The last tick skips the interval callbacks: with repeatCount 3 they run twice, then
            // the completion callbacks once.
            Complete();
            return;
        }

        if (currentCount == int.MaxValue)
        {
            // Only an endless timer gets here. Time starts over with the count, so delay applies
            // again.
            reset();
        }

        _onIntervalCall?.Invoke(this);
        onIntervalEvent?.Invoke();
    }

    private void Complete()
    {
        // Stops before reporting, so a callback can start the timer again; Enabled is then true
        // and the removal below is skipped.
        stop();
        _onCompleteCall?.Invoke(this);
        onCompleteEvent?.Invoke();
        _completeAction?.Invoke();
        if (autoDestory && !Enabled)
        {
            Remove();
        }
    }
}
