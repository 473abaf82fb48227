using System.Globalization;

namespace Kavora.Client;

/// <summary>The server's clock and its day, which runs four hours behind UTC all year.</summary>
public partial class NetworkManager
{
    private const string DisplayName = "(UTC-04:00) Server Time";
    private const string StandardName = "Server Time";
    private const int ServerTimeZoneOffset = 14400;
    private const int FullDaySecond = 86400;

    private static readonly TimeSpan Offset = TimeSpan.FromSeconds(-ServerTimeZoneOffset);
    private static readonly string[] TimeForms = ["yyyy-MM-dd'T'HH:mm:ss'Z'", "yyyy-MM-dd'T'HH:mm:sszzz"];

    private long _serverTimestamp;
    private float _lastSyncHostTimestamp;
    private long _dayEndUnix;
    private int _lastCalcDayEndUnixFrameCount = -1;

    /// <summary>A sync has shown that the server's day has turned.</summary>
    public event Action? OnServerNextDay;

    public TimeZoneInfo ServerTimeZone { get; set; } = TimeZoneInfo.Utc;

    /// <summary>Seconds since 1970, 0 before the first reply. Setting it syncs the clock.</summary>
    public long ServerTimestamp
    {
        get => _serverTimestamp == 0 ? 0 : _serverTimestamp + (long)((float)World.RealTime - _lastSyncHostTimestamp);
        set
        {
            if (_serverTimestamp > 0 && TimeOfDay(value) < TimeOfDay(_serverTimestamp))
            {
                TellNextDay();
            }

            _serverTimestamp = value;
            _lastSyncHostTimestamp = (float)World.RealTime;
        }
    }

    /// <summary>When the next server day begins, counted from the last sync.</summary>
    public long ServerNextDayTimeStamp => _serverTimestamp + FullDaySecond - TimeOfDay(_serverTimestamp);

    /// <summary>The last second of this server day. Count-downs read it every frame, so it is worked out once in each.</summary>
    public long DayEndUnix
    {
        get
        {
            if (_lastCalcDayEndUnixFrameCount != World.FrameCount)
            {
                var now = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(ServerTimestamp), ServerTimeZone);
                _dayEndUnix = new DateTimeOffset(now.Date, now.Offset).AddDays(1).ToUnixTimeSeconds() - 1;
                _lastCalcDayEndUnixFrameCount = World.FrameCount;
            }

            return _dayEndUnix;
        }
    }

    public static long ParseRemainingTimeSecondsTZ(string sTime) =>
        DateTimeOffset.ParseExact(sTime, TimeForms, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal).ToUnixTimeSeconds();

    /// <summary>The seconds of a time; none where the text is no time, for whoever can go on without it.</summary>
    public static long? SecondsIn(string sTime) =>
        DateTimeOffset.TryParseExact(sTime, TimeForms, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time) ? time.ToUnixTimeSeconds() : null;

    private static long TimeOfDay(long unix) => (unix - ServerTimeZoneOffset + FullDaySecond) % FullDaySecond;

    private void TellNextDay()
    {
        try
        {
            OnServerNextDay?.Invoke();
        }
        catch (Exception error)
        {
            World.Log.Error($"[DEBUG] OnServerNextDay Invoke fail: {error.Message}");
        }
    }
}
