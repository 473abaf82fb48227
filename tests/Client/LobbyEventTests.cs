/*
 * Checks what the client makes of the server's event schedule and of the clock: start and end
 * notifications, phone reminders for the coming week, and event icons inside a machine. The
 * schedule tests pass lists built by List to EventManager, then compare the notifications gathered
 * in _told or the icons below an event bar. The reminder test uses a second run with a chosen
 * time, and reads its plan from Phone, which records notifications instead of sending them.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class LobbyEventTests : IDisposable
{
    private readonly ClientRun _run = new();
    /// <summary>
    /// Keeps the order of events, with + and the ID for one that starts and - for one that ends.
    /// </summary>
    private readonly List<string> _told = [];

    public LobbyEventTests()
    {
        NotificationCenter.AddListener("EVENT_ACTIVE", row => _told.Add("+" + ((Ss.Event)row!).ID));
        NotificationCenter.AddListener("EVENT_CLOSED", row => _told.Add("-" + ((Ss.Event)row!).ID));
    }

    public void Dispose() => _run.Dispose();

    /// <summary>Without a server time yet, rows that begin at 0 run and all others are still to come.</summary>
    [Fact]
    public void A_list_is_the_whole_schedule()
    {
        var events = EventManager.GetInstance();
        events.OnRecvEventSchedule(List((1, 0), (2, 0), (3, 50)));
        Assert.Equal(["+1", "+2"], _told);
        _told.Clear();

        // The first runs on with new facts, the second is gone, the third moves nobody.
        events.OnRecvEventSchedule(List((1, 0), (3, 60)));
        Assert.Equal(["-2"], _told);
        Assert.Equal(1, events.GetActiveEvent("Sale")!.ID);
        _told.Clear();

        // Row 1 now begins at 70, so it is no longer running and closes. The empty list that
        // follows has nothing left to close, hence a single "-1".
        events.OnRecvEventSchedule(List((1, 70)));
        events.OnRecvEventSchedule(List());
        Assert.Equal(["-1"], _told);
        Assert.Null(events.GetActiveEvent("Sale"));
    }

    [Theory]
    [InlineData("2026-01-07T09:00:00Z", "2026-01-07T10:30:00Z", "120005", "120003")]
    [InlineData("2026-01-11T18:00:00Z", "2026-01-12T10:30:00Z", "120001", "120013")]
    [InlineData("2026-01-10T11:00:00Z", "2026-01-11T10:30:00Z", "120013", "120011")]
    public void Reminders_cover_the_next_seven_days(string now, string first, string firstText, string lastText)
    {
        using var run = new ClientRun(now: DateTimeOffset.Parse(now, null));
        // The values are times of day, 1030 for 10:30 and 1700 for 17:00. These map keys are
        // looked up apart from the texts, which use similar numbers.
        GameData.Instance.GetFixedMapDataManager().SetMap(new Ss.FixedMap { Map = { [120001] = new Ss.Fixed { Value = "1030" }, [120002] = new Ss.Fixed { Value = "1700" } } });
        LanguageManager.ResetLanguageInEditor();
        var phone = new Phone();
        _ = new MobileNotificationManager(new Node(run.World.Scenes.Lasting, "reminders")) { Zone = TimeZoneInfo.Utc, Phone = phone };
        run.World.Scenes.Register("Lobby", node => new Label(node, new TextLook(20)));
        run.World.Scenes.Load("Lobby");
        run.Seconds(20);
        var plan = phone.Scheduled;
        // Two times on seven days give 14. The first seven entries step through the days at 10:30,
        // so entry 6 lies six days after entry 0. If 10:30 has passed, as at 18:00 or 11:00, the
        // plan begins the next day. Titles follow the weekday: 120013 is expected for a Sunday,
        // whether it comes first or last.
        Assert.Equal(14, plan.Count);
        Assert.Equal(
            (DateTimeOffset.Parse(first, null).ToUnixTimeSeconds(), LanguageManager.GetText(firstText), LanguageManager.GetText(lastText)),
            (plan[0].FireTime, plan[0].Title, plan[6].Title));
        Assert.Equal(6 * 86400, plan[6].FireTime - plan[0].FireTime);
    }

    /// <summary>One for each kind that runs in this machine and has a screen; boosters have their own place, and nothing lifts the last VIP level.</summary>
    [Fact]
    public void A_machine_shows_the_icons_of_its_events()
    {
        foreach (string key in new[] { "SlotGameEvent_Sale", "SlotGameEvent_Rush", "SlotGameEvent_Level_EXP_X2", "SlotGameEvent_VipUp" })
        {
            _run.World.Scenes.Register(key, node => new Label(node, new TextLook(20)));
        }

        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData = new GameLevelData { GameID = 7 };
        PlayerData.Instance.vipInfo = new Ts.VipInfo { Lv = 7 };
        var bar = new EventBar_SlotGameEvent(_run.NewNode("events"));
        _run.Frames(2);
        var list = List((1, 0), (2, 0), (3, 0), (4, 0), (5, 0), (6, 0));
        // Only rows 1 and 2 remain: Sale names machine 0 and so runs everywhere, and the first
        // Rush names machine 7, the current one. The second Rush is for machine 8, the fourth row
        // is a booster, Nobody has no screen, and VipUp is pointless at VIP level 7.
        foreach (var (row, type, machine) in list.EventList_.List.Zip(["Sale", "Rush", "Rush", "Level_EXP_X2", "Nobody", "VipUp"], [0, 7, 8, 0, 0, 0]))
        {
            (row.Type, row.SlotID) = (type, machine);
        }

        EventManager.GetInstance().OnRecvEventSchedule(list);
        _run.Frames(5);
        Assert.Equal(["SlotGameEvent_Sale", "SlotGameEvent_Rush"], bar.Node.Children.Select(icon => icon.Name));
        EventManager.GetInstance().OnRecvEventSchedule(List());
        // No frame runs in between, so the icons must leave within the call itself.
        Assert.Empty(bar.Node.Children);
    }

    private static Ts.EventList List(params (int Id, long Start)[] rows) => new()
    {
        EventList_ = new Ss.EventList { List = { rows.Select(row => new Ss.Event { ID = row.Id, Start = row.Start, End = 100, Type = "Sale" }) } },
    };

    private sealed class Phone : IPhoneNotifications
    {
        public List<PhoneNotification> Scheduled { get; } = [];

        public IReadOnlyList<string> Channels => [];

        /// <summary>
        /// Clearing the list here means that Scheduled holds only what was planned since the last
        /// cancel.
        /// </summary>
        public void CancelAll() => Scheduled.Clear();

        public void DeleteChannel(string id)
        {
        }

        public void RegisterChannel(string id, string name, string description)
        {
        }

        public void Schedule(string channel, PhoneNotification notification) => Scheduled.Add(notification);
    }
}
