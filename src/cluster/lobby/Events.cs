namespace Kavora.Cluster;

/// <summary>The weekly events by the servers' clock.</summary>
internal sealed class Events
{
    public const string MoreExperience = "Level_EXP_X2";
    public const string MoreLevelCoins = "Level_Reward_X2";

    private const int DaysInWeek = 7;

    private readonly IReadOnlyList<EventRow> _rows;
    private readonly IServerClock _clock;

    public Events(IReadOnlyList<EventRow> rows, IServerClock clock)
    {
        _rows = rows;
        _clock = clock;
    }

    public Ts.EventList List()
    {
        var list = new Ss.EventList();
        list.List.Add(_rows.Select(row =>
        {
            var (start, end) = Next(row);
            return new Ss.Event
            {
                ID = row.Id,
                Type = row.Type,
                Start = start.ToUnixTimeSeconds(),
                End = end.ToUnixTimeSeconds(),
                Const01 = row.Factor,
            };
        }));
        return new Ts.EventList { EventList_ = list };
    }

    /// <summary>The factor of a running event, 1 while none runs.</summary>
    public int Factor(string type)
    {
        var row = _rows.FirstOrDefault(row => row.Type == type);
        return row is not null && Next(row).Start <= _clock.Now ? row.Factor : 1;
    }

    /// <summary>The event that runs or comes next.</summary>
    private (DateTimeOffset Start, DateTimeOffset End) Next(EventRow row)
    {
        var today = ServerDay.EndOfDay(_clock.Now).AddDays(-1);
        var past = ((int)ServerDay.Weekday(_clock.Now) - (int)row.Weekday + DaysInWeek) % DaysInWeek;
        var start = today.AddDays(past < row.Days ? -past : DaysInWeek - past);
        return (start, start.AddDays(row.Days));
    }
}
