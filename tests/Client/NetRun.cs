/*
 * Builds a client world and a cluster of real servers in one process, so that a test can sign in
 * against them. The constructor starts the servers first, because the client's profile needs their
 * public key, then registers scenes, points the client at the gateway and runs the scripts. Both
 * sides read one clock that takes its time from the client's world, so skipping time in the client
 * also moves the servers. Tests call SignIn, advance frames through Client, and read the outcome
 * from Servers, Oops and the game's own objects.
 */
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>The client's lasting objects, signed in to real servers in the same process and on the same clock. The real scripts run, the first scene does not.</summary>
internal sealed class NetRun : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("link").FullName;
    private readonly HostClock _clock = new();

    public NetRun(bool useRsa = false, decimal? startCoins = null, BuildProfile? profile = null, bool openWheels = false)
    {
        Servers = LocalCluster.Start(new ClusterOptions
        {
            DataDir = Path.Combine(_folder, "data"),
            ContentDir = _folder,
            TablesDir = Tables(startCoins, openWheels),
            Flushes = false,
            Seed = 1,
            Clock = _clock,
            TestMode = true,
        });
        profile ??= BuildProfile.Desktop;
        Client = new ClientRun(profile with { Deployment = new Deployment { GatewayPublicKey = Servers.PublicKey } });
        _clock.World = Client.World;
        new ClientModule().Register(Client.World);
        new SignInScreens().Register(Client.World);
        Client.World.Scenes.Register(App.FirstScene, SignInScreen);
        PopupLayers.Install();
        var canvas = Client.World.NewCanvas("MainCanvas", Client.World.Scenes.Lasting);
        canvas.Tag = "MainCanvas";
        canvas.Attach();
        PointAtServers(useRsa);
        RunScripts();
        // Comes after the server address and the scripts, so that both are in place when the
        // lasting objects are made.
        Client.World.Scenes.Make(DontDestroy.Key, Client.World.Scenes.Lasting);
        Client.Frames(2);
    }

    public LocalCluster Servers { get; }

    public ClientRun Client { get; }

    public GameManager Manager => GameManager.Instance!;

    public NetworkManager Network => Manager.GetNetworkManager()!;

    public Login Login => Manager.GetLoginSystem()!;

    /// <summary>The error popup's text, none while it is closed.</summary>
    public string? Oops => Manager.GetUIControlSystem()!.GetCurrentUIManager(UIControl.ERROR_OOPS_NETWORK)?.PopupInfo?.SceneObject?
        .Get<CommonTipUI_OneButtonWithTitle>()!.textMessage.Text;

    public void PointAtServers(bool useRsa) => NetworkConfig.SetServerUrl(new ServerConfigData
    {
        protocol = "http",
        uri = Servers.Gateway.Host,
        port = Servers.Gateway.Port.ToString(null, null),
        isUseRsa = useRsa,
    });

    /// <summary>
    /// Waits for success only. A test that expects a failure calls StartLogin itself and waits for
    /// Oops.
    /// </summary>
    public void SignIn()
    {
        Login.StartLogin();
        Client.FramesUntil(() => Login.IsLoginDone);
    }

    /// <summary>
    /// Single makes the press fail when the search finds no button of that name, or more than one.
    /// </summary>
    public void Press(string button) => Client.World.Root.FindAll<Button>(false).Single(found => found.Name == button).Invoke();

    public void Dispose()
    {
        Client.Dispose();
        Servers.DisposeAsync().AsTask().GetAwaiter().GetResult();
        // Goes last, since the servers keep their data in this folder until they have stopped.
        Directory.Delete(_folder, true);
    }

    private static Label SignInScreen(Node node)
    {
        var canvas = node.World.NewCanvas("LoginCanvas", node);
        ConnectPanel.Build(canvas);
        canvas.Attach();
        return new Label(node, new TextLook(20));
    }

    private static void RunScripts()
    {
        HotfixManager.Init();
        foreach (string file in Directory.GetFiles(Path.Combine(SourceTree.Root, "scripts"), "*.js"))
        {
            string name = Path.GetFileName(file);
            HotfixManager.AddJs(name, name, File.ReadAllText(file));
        }

        // GetFiles promises no order, so the start waits until all the scripts have been added.
        HotfixManager.Run("JavaScriptInitializer", ".InitializeJs()");
    }

    /// <summary>
    /// Returns the shipped folder itself when nothing is to change. Otherwise it copies the whole
    /// tree into this run's folder and edits the copy, so that other runs keep reading the shipped
    /// values.
    /// </summary>
    private string Tables(decimal? startCoins, bool openWheels)
    {
        string shipped = Path.Combine(AppContext.BaseDirectory, "data");
        if (startCoins is null && !openWheels)
        {
            return shipped;
        }

        string own = Path.Combine(_folder, "tables");
        foreach (string file in Directory.GetFiles(shipped, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(own, Path.GetRelativePath(shipped, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }

        if (startCoins is { } coins)
        {
            Change("player.json", "\"startCoins\": 30000000", $"\"startCoins\": {coins}");
        }

        if (openWheels)
        {
            Change("free-coins.json", "\"ballGames\": 3", "\"ballGames\": 0");
        }

        return own;

        // Replaces plain text, so the searched words must match the table to the letter, spaces
        // included; Replace leaves the text as it is when it finds nothing.
        void Change(string table, string from, string to)
        {
            string file = Path.Combine(own, table);
            File.WriteAllText(file, File.ReadAllText(file).Replace(from, to));
        }
    }

    private sealed class HostClock : IServerClock
    {
        public World? World { get; set; }

        /// <summary>
        /// The servers start before the client exists and already need a time, hence the fallback
        /// to the client's start.
        /// </summary>
        public DateTimeOffset Now => World?.Now ?? ClientRun.Start;
    }
}
