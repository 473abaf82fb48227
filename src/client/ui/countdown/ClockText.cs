using System.Globalization;

namespace Kavora.Client;

/// <summary>Times as texts: 01:02:05.</summary>
internal static class ClockText
{
    public static string Of(long hours, long minutes, long seconds) =>
        string.Create(CultureInfo.InvariantCulture, $"{hours:D2}:{minutes:D2}:{seconds:D2}");

    /// <summary>Seconds as hours, minutes and seconds; the hours go on past a day.</summary>
    public static string WithAllHours(long seconds) => Of(seconds / 3600, seconds / 60 % 60, seconds % 60);

    /// <summary>What is left of the seconds after whole days.</summary>
    public static string WithinDay(long seconds) => Of(seconds / 3600 % 24, seconds / 60 % 60, seconds % 60);
}
