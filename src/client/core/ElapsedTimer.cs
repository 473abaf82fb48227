/*
 * Start keeps the clock time and a subject in static fields, and Stop logs the milliseconds since
 * then. Only one measurement runs at a time, as a second Start replaces the first.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>Logs how long something took.</summary>
public static class ElapsedTimer
{
    private static DateTime _dateTime;
    private static string _subject = "";

    public static void Start(string subject)
    {
        _dateTime = DateTime.Now;
        _subject = subject;
    }

    public static void Stop()
    {
        string taken = (DateTime.Now - _dateTime).TotalMilliseconds.ToString(CultureInfo.InvariantCulture);
        App.World.Log.Info($"[DEBUG] {_subject} takes {taken} ms");
    }
}
