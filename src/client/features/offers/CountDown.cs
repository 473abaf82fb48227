namespace Kavora.Client;

/// <summary>Time until an instant of the server's clock, as the one-time offer shows it.</summary>
public class CountDown(Node node) : Component(node)
{
    public const string Zero = "00:00:00";

    [Scene] public Label text = null!;
    public long mEndTime;

    /// <summary>Called on every frame once the time is up, until its handler switches the count off.</summary>
    public Action? OnTimesUp;

    private long _shown = -1;

    public void SetEndTime(long time) => mEndTime = time;

    protected override void OnEnabled() => _shown = -1;

    protected override void OnFrame()
    {
        long left = Math.Max(0, mEndTime - ServerClock.Now);
        if (left != _shown)
        {
            _shown = left;
            text.Text = ClockText.WithAllHours(left);
        }

        if (left == 0)
        {
            OnTimesUp?.Invoke();
        }
    }
}
