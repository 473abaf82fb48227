namespace Kavora.Cluster;

/// <summary>The weekly events by the servers' clock.</summary>
internal sealed class Events(IReadOnlyList<EventRow> rows, IServerClock clock)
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

    public Ts.EventList List()
    {
        var list = new Ss.EventList();
        list.List.Add(rows.Where(row => row.Type != Coupon).Select(row =>
        {
            var (start, end) = Next(row);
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
        if (Running(Coupon) is var (coupon, ends))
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

    /// <summary>An event that runs now, and its end.</summary>
    public (EventRow Row, DateTimeOffset End)? Running(string type) =>
        rows.FirstOrDefault(row => row.Type == type) is { } row && Next(row) is var (start, end) && start <= clock.Now ? (row, end) : null;

    /// <summary>The factor of a running event, 1 while none runs.</summary>
    public int Factor(string type) => Running(type)?.Row.Factor ?? 1;

    /// <summary>The event that runs or comes next.</summary>
    private (DateTimeOffset Start, DateTimeOffset End) Next(EventRow row)
    {
        var today = ServerDay.EndOfDay(clock.Now).AddDays(-1);
        int past = ((int)ServerDay.Weekday(clock.Now) - (int)row.Weekday + DaysInWeek) % DaysInWeek;
        var start = today.AddDays(past < row.Days ? -past : DaysInWeek - past);
        return (start, start.AddDays(row.Days));
    }
}
