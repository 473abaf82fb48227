/*
 * Holds the addresses, limits and flags that networking code reads. FetchInputIpData stores the
 * start-up settings and applies the player's hosts; RedirectToWhiteListServer can afterwards
 * replace them with the allow-listed ones from the same stored settings. SetServerUrl does the
 * switch of server for both. Addresses that were not set fall back to the deployment profile.
 * SetIsWhiteList should precede SetServerUrl, which reads that flag to choose the log host.
 */
namespace Kavora.Client;

/// <summary>Where the servers are: built-in settings first, then what the start-up file and the tester allow list say.</summary>
public static class NetworkConfig
{
    public const int BEAT_INTERVAL = 3;
    public const int CONN_LOSE_TIME = 1000;
    /// <summary>
    /// How long RetryUiManager waits after the first failure before it shows its view.
    /// </summary>
    public const int SHOW_NETWORK_RETRY_VIEW_INTERVAL = 10;

    public static string? Station;
    public static string? Uri;
    public static string? RootUrl;
    public static string LoginApiName = "/login";
    public static string TimestampApiName = "/timestamp";
    public static string ClientLogApiName = "/clientlog";
    public static string ClientErrorLogApiName = "/clienterr";
    public static bool IsUseRsa;
    public static int TIME_OUT = 6;
    public static int RETRY_COUNT_MAX = 20;
    /// <summary>
    /// The pause ActionRecordCenter makes before it sends a failed record again.
    /// </summary>
    public static int RETRY_INTERVAL = 3;
    public static int HTTP_INTERFACE_RETRY_COUNT_MAX = 4;
    public static bool IsForceUpdate;
    public static bool IsSuggestUpdate;
    public static bool IsAllowRemoteJs;
    public static bool IsAllowRemoteCs;
    public static string StationPpName = "PP";

    /// <summary>
    /// Null in this and the next four fields means that nothing was set, and the matching property
    /// then works out its default on each read.
    /// </summary>
    private static string? _googlePlayURL;
    private static string? _appleStoreURL;
    private static string? _clientLogRootUrl;
    private static string? _clientErrorRootUrl;
    private static string? _s3Url;
    private static bool _isWhiteList;
    /// <summary>
    /// Kept because the redirect needs the allow-list part later. Before the first fetch its flags
    /// are false, so a redirect changes nothing.
    /// </summary>
    private static InputIpData _inputIpData;
    private static bool _isWhiteListServerDifferent;

    public static string googlePlayURL
    {
        get => _googlePlayURL ?? App.Profile.Deployment.GooglePlayUrl;
        set => _googlePlayURL = value;
    }

    public static string appleStoreURL
    {
        get => _appleStoreURL ?? App.Profile.Deployment.AppleStoreUrl;
        set => _appleStoreURL = value;
    }

    public static bool IsWhiteList => _isWhiteList;

    public static bool IsInternalTester => GlobalDefine.IsTestEnvironment() || _isWhiteList;

    public static string Platform => GlobalDefine.HOST_ANDROID ? "Android" : GlobalDefine.HOST_IOS ? "iOS" : "PC";

    /// <summary>The root of all content, without a "/" at its end.</summary>
    public static string S3Url => _s3Url ?? $"{BuildAssetRoot}{Platform}/{App.World.Device.AppVersion}";

    public static string ClientLogRootUrl => _clientLogRootUrl ?? DefaultLogRoot;

    public static string ClientErrorRootUrl => _clientErrorRootUrl ?? DefaultLogRoot;

    public static bool IsPpServer => !string.IsNullOrEmpty(Station) && Station == StationPpName;

    /// <summary>
    /// The asset test wins when both build switches are on. S3Url appends the platform directly, so
    /// these roots have to end with a slash.
    /// </summary>
    private static string BuildAssetRoot
    {
        get
        {
            var deployment = App.Profile.Deployment;
            if (GlobalDefine.ASSET_BUNDLE_TEST)
            {
                return deployment.AssetTestRootUrl;
            }

            return GlobalDefine.SELF_TEST ? deployment.SelfTestAssetRootUrl : deployment.DefaultAssetRootUrl;
        }
    }

    /// <summary>
    /// Worked out on each read, so a device added to the allow list changes its log host at once,
    /// as long as SetServerUrl has not fixed one.
    /// </summary>
    private static string DefaultLogRoot
    {
        get
        {
            var deployment = App.Profile.Deployment;
            if (IsInternalTester)
            {
                return deployment.InternalTesterLogUrl;
            }

            // An empty first log address means the default gateway, reached over https.
            return deployment.FirstLogUrl.Length > 0 ? deployment.FirstLogUrl : "https://" + deployment.DefaultGatewayHost;
        }
    }

    /// <summary>Applies the start-up settings.</summary>
    public static void FetchInputIpData(InputIpData data)
    {
        _inputIpData = data;
        IsForceUpdate = data.isForceUpdate;
        IsSuggestUpdate = data.isSuggestUpdate;
        IsAllowRemoteJs = data.isAllowRemoteJs;
        IsAllowRemoteCs = data.isAllowRemoteCs;
        SetServerUrl(data.playerServerConfig);

        // Settings without an asset host leave the build's own, from which a reconnect fetches the next ones.
        _s3Url = string.IsNullOrEmpty(data.playerS3Config.bucketUri) ? null : AssetRoot(data.playerS3Config);
    }

    /// <summary>
    /// Replaces all server values together. A port "8443" adds ":8443" to the root, while a null or
    /// empty port adds nothing, not even the colon.
    /// </summary>
    public static void SetServerUrl(ServerConfigData config)
    {
        Station = config.station ?? "";
        Uri = config.uri ?? "";
        RootUrl = $"{config.protocol}://{config.uri}{(string.IsNullOrEmpty(config.port) ? "" : ":" + config.port)}";
        // Decided at the moment of the call: a later SetIsWhiteList does not move the log hosts
        // until this method runs again.
        _clientLogRootUrl = _clientErrorRootUrl = IsInternalTester ? App.Profile.Deployment.InternalTesterLogUrl : RootUrl;
        IsUseRsa = config.isUseRsa;
    }

    public static void SetIsWhiteList(bool value) => _isWhiteList = value;

    /// <summary>Takes an allow-listed device to the servers that the start-up settings name for it.</summary>
    public static void RedirectToWhiteListServer()
    {
        if (_inputIpData.whiteListSetToDebugServer)
        {
            // Remembered before the switch, so that the flag below turns true only if the root
            // address really changed, and stays false when both configurations name the same
            // server.
            string? before = RootUrl;
            SetServerUrl(_inputIpData.whiteListServerConfig);
            _isWhiteListServerDifferent = RootUrl != before;
        }

        // Independent of the server switch, so a device can take its assets from the debug host
        // and keep the player server.
        if (_inputIpData.whiteListSetToDebugS3)
        {
            _s3Url = AssetRoot(_inputIpData.whiteListS3Config);
        }
    }

    public static bool IsWhiteListServerDifferent() => _isWhiteListServerDifferent;

    /// <summary>
    /// On Android with version "1.2" the result ends in "/Android/1.2", without a closing slash, as
    /// S3Url promises.
    /// </summary>
    private static string AssetRoot(S3ConfigData config) => $"{config.protocol}://{config.bucketUri}/{Platform}/{config.versionString}";
}
