using System.Globalization;

namespace Kavora.Client;

/// <summary>Counts down to an instant of the server's clock, once a second, and tells when it is there.</summary>
public class CountDownTimer(Node node) : Component(node), IInstantLocalizedObject
{
    private const int SingleDaySecond = 86400;

    /// <summary>Used where <see cref="isTextUGUI"/> is off.</summary>
    public Label? timerText;
    public Label? timerTextUGUI;
    public bool isTextUGUI;

    /// <summary>Language keys: what stands around the time, one day, several days.</summary>
    public string entireTextFormat = "cashBackEventEnd";
    public string singleDayFormat = "TIME_DAY_5";
    public string multipleDayFormat = "TIME_DAY_6";

    private long _endTimestamp;
    private string _singleDayFormatString = "";
    private string _multipleDayFormatString = "";
    private StepTask? _countDownCoroutine;

    public event Action? OnTimeUp;

    private Label Text => (isTextUGUI ? timerTextUGUI : timerText) ?? Node.OwnLabel();

    public void Show() => Node.Active = true;

    public void Hide() => Node.Active = false;

    public void SetEndTimestamp(long endTimestamp) => _endTimestamp = endTimestamp;

    /// <summary>Each call starts one more count; only the last one can be stopped.</summary>
    public void StartCountDown()
    {
        // One that was made a moment ago is not awake yet, but counts.
        if (!Enabled || !Node.IsShown)
        {
            World.Log.Warning("[DEBUG] CountDownTimer物件是關閉狀態，不能跑協程。", this);
            return;
        }

        ChangeLanguage(LanguageManager.CurrentLanguage);
        _countDownCoroutine = Run(CountDown());
    }

    public void StopCountDown() => _countDownCoroutine?.Stop();

    /// <summary>Counts from the next drawing on.</summary>
    public void ChangeLanguage(Language language)
    {
        _singleDayFormatString = LanguageManager.GetTextFormat(singleDayFormat);
        _multipleDayFormatString = LanguageManager.GetTextFormat(multipleDayFormat);
    }

    public void FindAllReference()
    {
        timerText = Node.Components.OfType<Label>().FirstOrDefault(static label => label.Rich);
        timerTextUGUI = Node.Components.OfType<Label>().FirstOrDefault(static label => !label.Rich);
        isTextUGUI = !timerText.Exists();
    }

    protected override void OnCreated() => LanguageManager.AddInstantLocalizedObject(this);

    protected override void OnDestroyed() => LanguageManager.RemoveInstantLocalizedObject(this);

    private IEnumerator<Wait> CountDown()
    {
        SetTimeText();
        while (ServerClock.Now < _endTimestamp)
        {
            yield return 1;
            SetTimeText();
        }

        _endTimestamp = ServerClock.Now;
        SetTimeText();
        OnTimeUp?.Invoke();
    }

    private void SetTimeText()
    {
        long left = Math.Max(0, _endTimestamp - ServerClock.Now);
        long days = left / SingleDaySecond;
        string format = days == 1 ? _singleDayFormatString : _multipleDayFormatString;
        string text = days == 0 ? ClockText.WithinDay(left) : string.Format(CultureInfo.InvariantCulture, format, days);
        Text.Text = entireTextFormat.Length == 0 ? text : LanguageManager.GetText(entireTextFormat, text);
    }
}
