using System.Globalization;

namespace Kavora.Client;

/// <summary>Counts seconds down with a timer and shows what is left. Seconds that the server's clock has made meanwhile count too.</summary>
public class UICountDownController(Node node) : Component(node)
{
    public enum TYPE
    {
        INTEGER = 0,
        TIMER = 1,
        WEEKLYTIMER = 2,
    }

    [Scene] public Timer timer = null!;
    [Scene] public Label text = null!;

    private Action? _completed;

    public void ShowTimer(bool show) => text.Enabled = show;

    public void StartCountDown(TYPE type, int num, Action? delegateVoid)
    {
        _completed = delegateVoid;
        StartCountDown(type, num);
    }

    /// <summary>Keeps the callback of the count before.</summary>
    public void StartCountDown(TYPE type, int num)
    {
        // The same timer serves every count.
        timer.autoDestory = false;
        long ends = ServerClock.Now + num;
        timer.start(1, num, _ => Tick(type, ends), _ =>
        {
            Draw(type);
            _completed?.Invoke();
        });
    }

    public void TimerPause() => timer.stop();

    public static string GetTimerString(int seconds) => ClockText.WithAllHours(seconds);

    public static string GetWeeklyTimerString(int seconds) => seconds switch
    {
        > 259199 => (seconds / 86400).ToString(CultureInfo.InvariantCulture) + " DAYS LEFT",
        > 89999 => "1 DAY LEFT",
        _ => GetTimerString(seconds) + "LEFT",
    };

    /// <summary>The timer stands still while the computer sleeps. What it has missed of the whole count ends with its next tick.</summary>
    private void Tick(TYPE type, long ends)
    {
        long left = Math.Max(1, ends - ServerClock.Now);
        timer.currentCount = (int)Math.Max(timer.currentCount, timer.repeatCount - left);
        Draw(type);
    }

    private void Draw(TYPE type)
    {
        int left = timer.repeatCount - timer.currentCount;
        text.Text = type switch
        {
            TYPE.TIMER => GetTimerString(left),
            TYPE.WEEKLYTIMER => GetWeeklyTimerString(left),
            _ => left.ToString(CultureInfo.InvariantCulture),
        };
    }
}
