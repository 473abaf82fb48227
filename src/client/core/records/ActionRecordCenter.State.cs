namespace Kavora.Client;

public static partial class ActionRecordCenter
{
    /// <summary>Unix seconds of the last start, as text; none before the first.</summary>
    public static string? AppLaunchS;
    public static bool FirstLaunch = true;

    /// <summary>How far the curtain between scenes has come.</summary>
    public static int CurtainTrace;

    /// <summary>Only the scripts set it.</summary>
    public static string? CurtainTraceDebug;

    /// <summary>Unix milliseconds at which the curtain closed.</summary>
    public static long TestT0;

    /// <summary>How much of the lobby is downloaded, 0 to 1.</summary>
    public static double mLoginProgress;

    /// <summary>How often a record is sent again before it is dropped.</summary>
    public static int RetryLimit = 3;

    private static readonly Wait WaitLogLoginTimeSeconds = Wait.RealSeconds(10);
    private static readonly HashSet<string> Checking = [];
    private static long _appLaunchT;
    private static float _offsetTime;
    private static bool _logLogin;
    private static int _step;
}
