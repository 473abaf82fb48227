/*
 * Gathers program-wide values: screen size and orientation, money scales, store address, language
 * and a table of settings read from JSON. SetupAppConfig has to run before ClientVersion,
 * PackageName or an unassigned LoginIP is read, because without the table GetAppConfig logs an
 * error and returns empty text. The state is static, and the setters take values unchecked.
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
    /// The two scales undo each other: 12.5 on the client is 1250 for the server, and 1250 * .01 is
    /// 12.5 again.
    /// </summary>
    public const float ClientToServerMoneyScale = 100;
    public const double ServerToClientMoneyScale = .01;

    private static Orientation _appOrtn = Orientation.LandscapeLeft;
    private static int _width = -1;
    private static int _height = -1;
    private static Dictionary<string, JsonElement>? _appConfig;
    private static string _assignIP = "";

    public static Orientation AppOrientation
    {
        get => _appOrtn;
        set => _appOrtn = value;
    }

    public static int ScreenWidth
    {
        // Any negative width, such as the initial -1, means "not set" and reads as 1280; a width
        // of 0 is returned as it is.
        get => _width < 0 ? DEFAULT_SCREEN_WIDTH : _width;
        set => _width = value;
    }

    public static int ScreenHeight
    {
        get => _height < 0 ? DEFAULT_SCREEN_HEIGHT : _height;
        set => _height = value;
    }

    public static bool IsMobile => GlobalDefine.HOST_ANDROID || GlobalDefine.HOST_IOS;

    /// <summary>
    /// Whatever is not iOS, desktop included, gets the Google Play address.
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
        // An assigned address wins over the "IP" setting; assigning empty text brings the setting
        // back.
        get => _assignIP.Length > 0 ? _assignIP : GetAppConfig("IP");
        set => _assignIP = value;
    }

    public static void SetupAppConfig(string? text)
    {
        // Absent text keeps the table loaded before, whereas text that cannot be parsed drops it.
        if (string.IsNullOrEmpty(text))
        {
            return;
        }

        try
        {
            _appConfig = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(text);
        }
        catch (JsonException)
        {
            _appConfig = null;
        }
    }

    public static string GetAppConfig(string key)
    {
        if (_appConfig is null)
        {
            App.World.Log.Error("AppConfig = null " + key);
            return "";
        }

        if (_appConfig.TryGetValue(key, out var value))
        {
            // A JSON string comes back without its quotes and a number as its digits, so 7 and "7"
            // read alike.
            return value.ToString();
        }

        foreach (var (name, entry) in _appConfig)
        {
            App.World.Log.Info($"{name} : {entry}");
        }

        App.World.Log.Error("Get AppConfig Failure: " + key);
        return "";
    }
}
