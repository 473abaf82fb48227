/*
 * Finds out in OnCreated whether HotfixManager is already initialised. If it is not, the templates
 * are copied among the lasting objects, and OnFirstFrame runs WaitQuickLogin, which brings up
 * catalog, scripts and texts, chooses the server, signs in and caches the sprites. Either way
 * onComplete is called at the end, so a scene can hang its own start on it.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>
/// Lets a developer start in any scene that holds it: it prepares what the first scene would have prepared and signs in. After a regular
/// start it only says that all is ready.
/// </summary>
public class QuickLogin(Node node) : Component(node)
{
    /// <summary>
    /// The numbers are positions in the deployment's QuickLoginHosts, so the order here and there
    /// must agree: ServerAws1 takes the third entry.
    /// </summary>
    public enum EnumServerIp
    {
        LocalServer = 0,
        ServerPp = 1,
        ServerAws1 = 2,
        ServerAws2 = 3,
    }

    [Scene] public Template<Component> dontDestroyPrefab = null!;
    [Scene] public Template<Component> addressableSystemPrefab = null!;
    public Template<Component>? audioListenerPrefab;
    public Template<Component>? actionRecordCenterPrefab;
    [Scene] public QuickLoadCatalog quickLoadCatalog = null!;
    [Scene] public QuickLoadJs quickLoadJs = null!;
    public EnumServerIp serverIp = EnumServerIp.LocalServer;
    public string localServerIpLastNumber = "191";
    public bool enableLog = true;
    public Action? onComplete;

    private bool _isItemIconLoaded;

    /// <summary>Whether this run began in another scene than the first.</summary>
    public static bool IsQuickLogin { get; private set; }

    public void OnItemIconLoaded(Picture[] sprites)
    {
        foreach (var sprite in sprites)
        {
            AddressableSystem.Instance!.Cache(sprite.Name, sprite);
        }

        _isItemIconLoaded = true;
    }

    protected override void OnCreated()
    {
        // Must be read before WaitLoadJs initialises HotfixManager; asked afterwards, it would
        // deny a quick login too.
        IsQuickLogin = !HotfixManager.IsInit;
        if (!IsQuickLogin)
        {
            return;
        }

        World.Log.OutputOn = enableLog;
        foreach (var template in new[] { dontDestroyPrefab, addressableSystemPrefab, audioListenerPrefab, actionRecordCenterPrefab })
        {
            template?.Copy(World.Scenes.Lasting);
        }
    }

    protected override void OnFirstFrame()
    {
        if (HotfixManager.IsInit)
        {
            onComplete?.Invoke();
        }
        else
        {
            Run(WaitQuickLogin());
        }
    }

    private IEnumerator<Wait> WaitQuickLogin()
    {
        yield return Wait.For(quickLoadCatalog.WaitLoadCatalog());
        yield return Wait.For(quickLoadJs.WaitLoadJs());
        yield return Wait.For(LobbyBundleState.WaitDownloadTextList(null));
        GodSceneCreator.InitializeLanguageManager();
        NetworkConfig.FetchInputIpData(new InputIpData { playerServerConfig = Server() });
        yield return Wait.For(GameManager.Instance!.GetLoginSystem()!.LoginUser());
        AddressableSystem.Instance!.LoadAllSpriteFromAtlas(
            LoadBundleInfoState.spriteAtlasKey, OnItemIconLoaded, onReceiveProgress: null, onFail: null, immediate: false);
        // The atlas answers through OnItemIconLoaded, which sets the flag only after its loop. So
        // onComplete finds every delivered sprite in the cache.
        while (!_isItemIconLoaded)
        {
            yield return Wait.Frame;
        }

        onComplete?.Invoke();
    }

    private ServerConfigData Server()
    {
        var hosts = App.Profile.Deployment.QuickLoginHosts;
        // Without a list of hosts the server is the one the assets come from, and serverIp has no
        // effect.
        if (hosts.Count == 0)
        {
            var own = new Uri(App.Profile.Deployment.DefaultAssetRootUrl);
            return new ServerConfigData { protocol = own.Scheme, uri = own.Host, port = own.Port.ToString(CultureInfo.InvariantCulture) };
        }

        // For LocalServer the entry is only the beginning of a host, and localServerIpLastNumber
        // is appended to it; for the others it is the whole host.
        string host = hosts.ElementAtOrDefault((int)serverIp) ?? "";
        return serverIp == EnumServerIp.LocalServer
            ? new ServerConfigData { protocol = "http", uri = host + localServerIpLastNumber, port = "4000" }
            : new ServerConfigData { protocol = "https", uri = host, station = NetworkConfig.StationPpName };
    }
}
