namespace Kavora.Cluster;

/// <summary>Days and weeks as the servers count them, in a zone four hours behind UTC.</summary>
public static class ServerDay
{
    private const int DaysInWeek = 7;

    // The first day of the count was a Thursday; weeks begin on Mondays.
    private const int FirstWeekday = 3;

    private static readonly TimeSpan Offset = TimeSpan.FromHours(-4);

    public static int Day(DateTimeOffset now) => (int)((now + Offset).UtcDateTime - DateTime.UnixEpoch).TotalDays;

    public static DateOnly Date(DateTimeOffset now) => DateOnly.FromDateTime((now + Offset).UtcDateTime);

    public static DayOfWeek Weekday(DateTimeOffset now) => (now + Offset).UtcDateTime.DayOfWeek;

    public static int Week(DateTimeOffset now) => (Day(now) + FirstWeekday) / DaysInWeek;

    public static DateTimeOffset Start(int day) => DateTimeOffset.UnixEpoch.AddDays(day) - Offset;

    public static DateTimeOffset EndOfDay(DateTimeOffset now) => Start(Day(now) + 1);

    /// <summary>When the servers' clock next shows this day and time.</summary>
    public static DateTimeOffset Next(DateTimeOffset now, DayOfWeek day, TimeOnly time)
    {
        var inThisWeek = EndOfDay(now).AddDays(day - Weekday(now) - 1) + time.ToTimeSpan();
        return inThisWeek > now ? inThisWeek : inThisWeek.AddDays(DaysInWeek);
    }

    public static DateTimeOffset StartOfWeek(int week) => Start((week * DaysInWeek) - FirstWeekday);
}
