using System.Globalization;

namespace Kavora.Client;

/// <summary>Shows on every frame how long it is until an instant of the server's clock.</summary>
public class UICountDown(Node node) : Component(node)
{
    private const string Zero = "00:00:00";
    private const long Day = 86400;

    public Label? vText;
    public Label? vText2;

    /// <summary>Called on every frame once the time is up.</summary>
    public Action? OnTimesUp;

    /// <summary>Language key of what stands around the time.</summary>
    public string? mLocalizedKey;

    /// <summary>Shows whole days as long as more than one is left.</summary>
    public bool mDay;
    public string? mLocalizedDayKey;

    private long _endTime;
    private (long Left, Language Language) _shown;

    private bool HasText => vText.Exists() || vText2.Exists();

    public void SetEndTime(long time)
    {
        _endTime = time;
        _shown = default;
    }

    public void SetTimesUpText() => Draw(Localize(Zero));

    protected override void OnFrame()
    {
        long left = Math.Max(0, _endTime - ServerClock.Now);
        if (left == 0)
        {
            OnTimesUp?.Invoke();
        }

        // The same second gives the same text, as long as the language stays.
        var now = (left, LanguageManager.CurrentLanguage);
        if (!HasText || now == _shown)
        {
            return;
        }

        _shown = now;
        Draw(left == 0 ? Localize(Zero) : TextOf(left));
    }

    private string TextOf(long left)
    {
        if (!mDay || left <= Day)
        {
            return Localize(ClockText.WithAllHours(left));
        }

        string days = (left / Day).ToString(CultureInfo.InvariantCulture);
        return string.IsNullOrEmpty(mLocalizedDayKey) ? Localize(days + "\u2009DAYS") : LanguageManager.GetText(mLocalizedDayKey, days);
    }

    private string Localize(string text) => string.IsNullOrEmpty(mLocalizedKey) ? text : LanguageManager.GetText(mLocalizedKey, text);

    private void Draw(string text)
    {
        if (vText.Exists())
        {
            vText.Text = text;
        }

        if (vText2.Exists())
        {
            vText2.Text = text;
        }
    }
}
