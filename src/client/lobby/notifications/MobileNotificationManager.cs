using System.Globalization;

namespace Kavora.Client;

/// <summary>Keeps a reminder for each morning and each afternoon of the coming week, written anew each time the lobby is reached.</summary>
public partial class MobileNotificationManager(Node node) : Component(node)
{
    private const string AndroidId = "AndroidNotification";
    private const int Days = 7;
    private const int FirstMorningText = 120001;
    private const int FirstAfternoonText = 120101;

    private static MobileNotificationManager? _instance;

    /// <summary>Seconds between two reminders that are handed over.</summary>
    public float regSpan = 1;

    private List<string> _morningContent = [];
    private List<string> _afternoonContent = [];
    private bool _isRegister;

    public static MobileNotificationManager? Instance => _instance.Exists() ? _instance : null;

    public IPhoneNotifications Phone { get; set; } = new FileNotifications(node.World);

    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    private DateTime LocalNow => TimeZoneInfo.ConvertTime(World.Now, Zone).DateTime;

    protected override void OnCreated()
    {
        _instance = this;
        _isRegister = false;
    }

    protected override void OnFirstFrame()
    {
        Phone.CancelAll();
        foreach (string channel in Phone.Channels.ToArray())
        {
            Phone.DeleteChannel(channel);
        }

        Run(WaitReg());
    }

    protected override void OnDestroyed() => _instance = _instance.Is(this) ? null : _instance;

    /// <summary>Fourteen texts, a title and a line for each day from Monday on.</summary>
    private static List<string> Texts(int first) =>
        [.. Enumerable.Range(first, 2 * Days).Select(key => LanguageManager.GetText(key.ToString(CultureInfo.InvariantCulture)))];

    private IEnumerator<Wait> WaitReg()
    {
        yield return Wait.EndOfFrame;
        yield return Wait.Until(() => World.Scenes.CurrentName.Contains("Lobby", StringComparison.Ordinal));
        SetRegular();
    }

    private void SetRegular()
    {
        if (_isRegister)
        {
            return;
        }

        _isRegister = true;
        _morningContent = Texts(FirstMorningText);
        _afternoonContent = Texts(FirstAfternoonText);
        Phone.RegisterChannel(AndroidId, "Notification", "regular");
        Run(SetRegularMorning_Android());
    }

    private IEnumerator<Wait> SetRegularMorning_Android()
    {
        yield return Wait.For(Plan(FIXED_KEY.NOTIFICATION_MORNING, _morningContent));
        yield return Wait.For(SetRegularAfternoon_Android());
    }

    private IEnumerator<Wait> SetRegularAfternoon_Android() => Plan(FIXED_KEY.NOTIFICATION_AFTERNOON, _afternoonContent);

    /// <summary>The setting is hours times 100 and minutes; one that is no time of day ends the planning with an error.</summary>
    private IEnumerator<Wait> Plan(FIXED_KEY key, List<string> content)
    {
        int time = (int)GameData.Instance.GetFixedMapDataManager().GetMapDataToDouble(key);
        var now = LocalNow;
        var first = new DateTime(now.Year, now.Month, now.Day, time / 100, time % 100, 0);
        int text = now.DayOfWeek == DayOfWeek.Sunday ? 2 * (Days - 1) : 2 * ((int)now.DayOfWeek - 1);
        if (now > first)
        {
            first = first.AddDays(1);
            text += 2;
        }

        for (int day = 0; day < Days; day++)
        {
            // The clocks may change within the week; the reminder stays at its time of day.
            var due = first.AddDays(day);
            long fireTime = new DateTimeOffset(due, Zone.GetUtcOffset(due)).ToUnixTimeSeconds();
            text %= content.Count;
            Phone.Schedule(AndroidId, new PhoneNotification { Title = content[text], Text = content[text + 1], FireTime = fireTime });
            text += 2;
            yield return regSpan;
        }
    }
}
