/*
 * Both directions count ticks and ignore the Kind of a DateTime; parts of a millisecond are cut
 * off, and a number too large throws.
 */
namespace Kavora.Client;

/// <summary>Milliseconds since 1970, without any time zone.</summary>
public static class DateTimeConverter
{
    public static readonly DateTime START_TIME = DateTime.UnixEpoch;

    public static long ConvertDataTimeToLong(DateTime dt) => (dt.Ticks - START_TIME.Ticks) / TimeSpan.TicksPerMillisecond;

    public static DateTime ConvertLongToDateTime(long d) => new(checked(START_TIME.Ticks + d * TimeSpan.TicksPerMillisecond));
}
