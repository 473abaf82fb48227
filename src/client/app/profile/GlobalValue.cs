/*
 * Holds process-wide state in static fields: orientation, screen size, a login host and a table
 * parsed from JSON. SetupAppConfig has to run before the version, the package name or an
 * unassigned LoginIP is read, since these come from the table through GetAppConfig. The screen
 * size has defaults of its own and needs no setup.
 */
using System.Text.Json;

namespace Kavora.Client;

/// <summary>Values of the whole program and an optional table of settings.</summary>
public static class GlobalValue
{
    public const int DEFAULT_SCREEN_WIDTH = 1280;
    public const int DEFAULT_SCREEN_HEIGHT = 720;
    public const int NumberDigits = 2;
    /// <summary>
    /// The inverse of the scale below: 12.5 becomes 1250, and 1250 times .01 is 12.5 again.
    /// </summary>
    public const float ClientToServerMoneyScale = 100;
    public const double ServerToClientMoneyScale = .01;

    private static Orientation AppOrtn = Orientation.LandscapeLeft;
    /// <summary>
    /// A negative size means that none is set, and the getter then gives the default; 0 counts as
    /// set.
    /// </summary>
    private static int SWidth = -1;
    private static int SHeight = -1;
    private static Dictionary<string, JsonElement>? _AppConfig;
    private static string AssignIP = "";

    public static Orientation AppOrientation
    {
        get => AppOrtn;
        set => AppOrtn = value;
    }

    public static int ScreenWidth
    {
        get => SWidth < 0 ? DEFAULT_SCREEN_WIDTH : SWidth;
        set => SWidth = value;
    }

    public static int ScreenHeight
    {
        get => SHeight < 0 ? DEFAULT_SCREEN_HEIGHT : SHeight;
        set => SHeight = value;
    }

    public static bool IsMobile => GlobalDefine.HOST_ANDROID || GlobalDefine.HOST_IOS;

    /// <summary>
    /// Hosts other than iOS, desktop ones included, get the second address.
    /// </summary>
    public static string AppStoreUrl => GlobalDefine.HOST_IOS ? App.Profile.Deployment.AppleStoreUrl : App.Profile.Deployment.GooglePlayUrl;

    /// <summary>A two-letter code of the system's language.</summary>
    public static string Language => App.World.Device.Language switch
    {
        "Chinese" or "ChineseSimplified" => "CN",
        "ChineseTraditional" => "TW",
        "Indonesian" => "ID",
        "Japanese" => "JP",
        "Korean" => "KO",
        "Spanish" => "ES",
        "Thai" => "TH",
        "Vietnamese" => "VN",
        _ => "EN",
    };

    public static string ClientVersion => GetAppConfig("ClientVersion");

    public static string PackageName => GetAppConfig("PackageName");

    public static string LoginIP
    {
        // An assigned host goes before the table's as long as it has any characters.
        get => AssignIP.Length > 0 ? AssignIP : GetAppConfig("IP");
        set => AssignIP = value;
    }

    /// <summary>
    /// Empty text leaves an earlier table in place, whereas text that is not valid JSON for a table
    /// drops it.
    /// </summary>
    public static void SetupAppConfig(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            return;
        }

        try
        {
            _AppConfig = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(text);
        }
        catch (JsonException)
        {
            _AppConfig = null;
        }
    }

    /// <summary>
    /// Neither a missing table nor a missing key throws; both are logged as errors. Values of other
    /// kinds come back as text, so the number 12 gives "12" and true gives "True".
    /// </summary>
    public static string GetAppConfig(string key)
    {
        if (_AppConfig is null)
        {
            App.World.Log.Error("AppConfig = null " + key);
            return "";
        }

        if (_AppConfig.TryGetValue(key, out var value))
        {
            return value.ToString();
        }

        foreach (var (name, entry) in _AppConfig)
        {
            App.World.Log.Info($"{name} : {entry}");
        }

        App.World.Log.Error("Get AppConfig Failure: " + key);
        return "";
    }
}
