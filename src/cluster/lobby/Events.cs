namespace Kavora.Cluster;

/// <summary>The weekly events. They go by the day that the player's client knows.</summary>
internal sealed class Events(IReadOnlyList<EventRow> rows, PlayerTable players, IServerClock clock)
{
    public const string MoreExperience = "Level_EXP_X2";
    public const string MoreLevelCoins = "Level_Reward_X2";
    public const string CashBack = "CashBack";
    public const string LuckySevens = "Lucky77";
    public const string MoreMedals = "Mission_Medal_X2";
    public const string VipUp = "VipUp";

    /// <summary>An event of the shop: more coins with each purchase, its factor in percent.</summary>
    public const string Coupon = "opening_coupon";

    private const int DaysInWeek = 7;

    public Ts.EventList List(Account account)
    {
        var list = new Ss.EventList();

        // Boosters of the next level are for those who have one.
        bool isLast = players.IsLast(account.Level);
        list.List.Add(rows.Where(row => row.Type != Coupon && !(isLast && row.Type is MoreExperience or MoreLevelCoins)).Select(row =>
        {
            var (start, end) = Next(row, account.Today(clock.Now));
            return new Ss.Event
            {
                ID = row.Id,
                Type = row.Type,
                Start = start.ToUnixTimeSeconds(),
                End = end.ToUnixTimeSeconds(),
                Const01 = row.Factor,
                Const02 = row.Rate,
            };
        }));
        var all = new Ts.EventList { EventList_ = list };
        if (Running(Coupon, account) is var (coupon, ends))
        {
            all.ShopEventList[Coupon] = new Ts.ShopEvent
            {
                ID = Coupon,
                StoreTipsMore = { coupon.Factor },
                EndTime = Text(ends),
            };
        }

        return all;
    }

    /// <summary>How lists for the client write an instant.</summary>
    public static string Text(DateTimeOffset time) => time.UtcDateTime.ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>An event that runs on the player's day, and its end.</summary>
    public (EventRow Row, DateTimeOffset End)? Running(string type, Account account) => Running(type, account.Today(clock.Now));

    /// <summary>The factor of a running event, 1 while none runs.</summary>
    public int Factor(string type, Account account) => Running(type, account)?.Row.Factor ?? 1;

    public int Factor(string type, int day) => Running(type, ServerDay.Start(day))?.Row.Factor ?? 1;

    public (EventRow Row, DateTimeOffset End)? Running(string type, DateTimeOffset time) =>
        rows.FirstOrDefault(row => row.Type == type) is { } row && Next(row, time) is var (start, end) && start <= time ? (row, end) : null;

    /// <summary>The event that runs or comes next.</summary>
    private static (DateTimeOffset Start, DateTimeOffset End) Next(EventRow row, DateTimeOffset time)
    {
        var today = ServerDay.EndOfDay(time).AddDays(-1);
        int past = ((int)ServerDay.Weekday(time) - (int)row.Weekday + DaysInWeek) % DaysInWeek;
        var start = today.AddDays(past < row.Days ? -past : DaysInWeek - past);
        return (start, start.AddDays(row.Days));
    }
}
