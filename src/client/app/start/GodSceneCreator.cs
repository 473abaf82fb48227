/*
 * Runs the start of the client, at launch and again whenever the first scene is loaded anew.
 * OnCreated sets up tracing, the log hook and the launch records; StartSequence then clears
 * leftovers, shows the loading screen, fetches the server settings and the white list answer,
 * initialises content and makes the lasting systems. It ends by setting the CHECK_SERVER state or,
 * in a debug build, by showing the server selection. Canvases and the loading bar are static, so a
 * later start finds those of the earlier one and reuses or replaces them.
 */
using System.Text.Json;

namespace Kavora.Client;

/// <summary>The way in: prepares diagnostics, asks where the servers are, builds what lasts for the run and hands over to the scene states.</summary>
public sealed partial class GodSceneCreator(Node node) : Component(node)
{
    private const string CANVAS_INPUT_IP_NAME = "Canvas_InputIP";

    [Scene] public Template<LoadingUI> m_ProgressBarPrefab = null!;
    [Scene] public Node m_LoginCanvas = null!;
    [Scene] public Node m_MainCanvas = null!;
    /// <summary>
    /// The bar moves to this share within MaxWaitTime without real progress behind it, which leaves
    /// the last fifth free.
    /// </summary>
    public float MaxFakeProgress = .8f;
    public float MaxWaitTime = 60;

    /// <summary>The one loading screen.</summary>
    public static LoadingUI? ProgressBar;

    /// <summary>This is not the first time that the first scene runs.</summary>
    public static bool IsReconnected;

    /// <summary>
    /// Filled by Keep and emptied by the destroy methods below; the instance fields m_LoginCanvas
    /// and m_MainCanvas may point at nodes that Keep has destroyed, so later code reads these.
    /// </summary>
    public static Node? LoginCanvas;
    public static Node? MainCanvas;
    public static Node? DontDestroy;
    public static bool m_MusicFinished;

    /// <summary>The language that fits the machine.</summary>
    internal static Language FirstLanguage => App.World.Device.Language == "ChineseTraditional" ? Language.TW : Language.EN;

    /// <summary>Takes the language of the player's choice; on the first start the one that fits the machine.</summary>
    public static void InitializeLanguageManager()
    {
        // The stored number tells the first start from later ones: a missing key becomes 1, 1
        // becomes 2, and 2 stays. The first pass thus takes FirstLanguage, and the second reads
        // the stored language, or English if there is none. A return to the first scene within the
        // same run counts as a pass too.
        if (!LocalStorage.HasKey(LocalConfig.APP_IN_FIRST_TIME))
        {
            LocalStorage.SetInt(LocalConfig.APP_IN_FIRST_TIME, 1);
        }
        else if (LocalStorage.GetInt(LocalConfig.APP_IN_FIRST_TIME) == 1)
        {
            LocalStorage.SetInt(LocalConfig.APP_IN_FIRST_TIME, 2);
        }

        bool isFirst = LocalStorage.GetInt(LocalConfig.APP_IN_FIRST_TIME) == 1;
        LanguageManager.ChangeLanguage(isFirst ? FirstLanguage : (Language)LocalStorage.GetInt(LocalConfig.LANGUAGE_TYPE, (int)Language.EN), false);
    }

    public static void DestroyCanvases()
    {
        if (MainCanvas.Exists())
        {
            MainCanvas.Destroy();
        }

        MainCanvas = null;
        DestroyLoadingCanvas();
    }

    public static void DestroyLoadingCanvas()
    {
        if (LoginCanvas.Exists())
        {
            LoginCanvas.Destroy();
        }

        // With the reference gone, Keep adopts the canvas of the next start.
        LoginCanvas = null;
    }

    protected override void OnCreated()
    {
        // History is cleared before the first trace starts, so that this trace is not wiped with
        // it. StartSequence stops it once the loading screen stands.
        TraceTool.ClearTraceHistory();
        TraceTool.Start(LoginTraceConfig.Initialization);
        HookLog();
        Analytics.CheckAndFixDependencies(OnAnalyticsChecked);
        if (!GlobalDefine.IsTestEnvironment())
        {
            World.Log.OutputOn = false;
        }

        HotfixManager.Init();
        ActionRecordCenter.OnAppLaunch();
        ActionRecordCenter.LoginStart();
    }

    protected override void OnFirstFrame() => Run(StartSequence());

    private static void OnAnalyticsChecked(AnalyticsStatus status)
    {
        if (status == AnalyticsStatus.Available)
        {
            Analytics.IsCollectionEnabled = true;
        }
        else
        {
            App.World.Log.Error($"The analytics service cannot be used: {status}");
        }
    }

    private IEnumerator<Wait> StartSequence()
    {
        InitializeLanguageManager();
        // On the first start no GameManager exists until the lasting scene is made further down,
        // hence the null checks here and at the curtain.
        GameManager.Instance?.GetUIControlSystem()?.CloseUI();
        PopupLayers.Close(static panel => panel.Get<LobbyPanel>() is not null || panel.Find<AdPopupWindow>() is not null);
        // Closes a quit popup left open from before; without one the call returns at once.
        AndroidReturnKeyManager.Instance?.OnCancelButtonPress();
        if (GameTool.FindDontDestroyCanvas() is { } canvas)
        {
            canvas.Destroy();
        }

        Keep(ref MainCanvas, m_MainCanvas);
        GameTool.SetScreenSetting();
        GameTool.SetSafeArea_Landscape();
        // Must precede ShowLoadingScreen, which copies the bar onto the kept canvas.
        Keep(ref LoginCanvas, m_LoginCanvas);
        ShowLoadingScreen();
        World.IsLoading = true;
        GameManager.Instance?.CurtainController.TakeDown();
        // Started beside this sequence and not awaited: it waits for the GameManager, which on a
        // first start is made further down, so waiting here would never end.
        CoroutineRunner.Run(WaitPlayIntroMusic());
        TraceTool.Stop();
        if (!GlobalDefine.LOAD_LOCAL_CATALOG)
        {
            yield return Wait.For(DownloadInputIpData());
            // Comes after the settings have been handed to NetworkConfig, whose RootUrl the
            // request reads, and before content is initialised, since the answer may redirect the
            // client to another server.
            yield return Wait.For(WaitRequestIsWhiteList());
        }

        TraceTool.Start(LoginTraceConfig.AddressableInit);
        var content = ContentDelivery.InitializeAsync();
        yield return Wait.Until(() => content.IsDone);
        TraceTool.Stop();
        // A later start finds the systems still there and must not build them twice.
        if (!DontDestroy.Exists())
        {
            DontDestroy = World.Scenes.Make("DontDestroy", World.Scenes.Lasting).Node;
        }

        World.Log.Info("[Login] 10. StartSceneLoader Init");

        // Cleared before the screen is turned: afterwards the turn itself waits for this event.
        if (ScreenWatcher.Instance.Exists())
        {
            ScreenWatcher.Instance.ClearEvent();
        }

        CoroutineRunner.Run(GameTool.SetScreenInitialOrientationCs(Orientation.LandscapeLeft));
        if (GlobalDefine.GAME_DEBUG)
        {
            ShowServerSelection();
        }
        else
        {
            GameManager.Instance!.SetState(SCENE_STATE.CHECK_SERVER);
        }

        World.Log.Info($"Application Version: {World.Device.AppVersion}");
        World.Log.Info($"Application BundleVersion: {Plugin.BundleVersion()}");
    }

    /// <summary>The first canvas of a run stays; that of a later start goes before anything on it has its first frame.</summary>
    private void Keep(ref Node? kept, Node own)
    {
        if (kept.Exists() && !kept.Is(own))
        {
            own.DestroyNow();
            return;
        }

        kept = own;
        World.Scenes.KeepAlive(own);
    }

    private void ShowLoadingScreen()
    {
        // The connection can be lost while the lobby is on its way, which nobody sees then.
        if (ProgressBar is { Destroyed: false, HasFaded: true })
        {
            // Destroyed at once and not at the end of the frame, so the check below sees no bar
            // and copies a new one in the same call.
            ProgressBar.Node.DestroyNow();
        }

        if (!ProgressBar.Exists())
        {
            ProgressBar = m_ProgressBarPrefab.Copy(LoginCanvas!);
            ProgressBar.Node.LocalPosition = new(0, -367);
            LoginUIManager.ProgressBar = ProgressBar.Node;
        }

        // Nor does the choice of an account stay, in whose place it stands.
        LoginUIManager.Instance?.ShowUI(LoginUIManager.SHOW.PROGRESS_BAR);
        // A bar that was kept starts over as well.
        ProgressBar.Init();
        ProgressBar.SetProgressBarValue(MaxFakeProgress, animation: true, MaxWaitTime, OnComplete: null);
    }

    private void ShowServerSelection()
    {
        var canvas = World.Scenes.FindByName(CANVAS_INPUT_IP_NAME);
        if (!canvas.Exists())
        {
            canvas = World.Scenes.Make(CANVAS_INPUT_IP_NAME, World.Scenes.Current).Node;
        }

        canvas.Find<InputIps>()!.Init();
    }

    private static IEnumerator<Wait> WaitPlayIntroMusic()
    {
        // Reset on each start; it turns true again when the logo sound has ended.
        m_MusicFinished = false;
        while (GameManager.Instance is null)
        {
            yield return Wait.Frame;
        }

        GameManager.Instance.GetSoundSystemCommon().Play(SoundSystemCommon.CommonAudioSource.LSE_Login_Logo_SE, () => m_MusicFinished = true);
    }

    /// <summary>
    /// Repeats without limit until the settings are read, as nothing after it can work without
    /// them; the retry view informs the player meanwhile.
    /// </summary>
    private IEnumerator<Wait> DownloadInputIpData()
    {
        TraceTool.Start(LoginTraceConfig.DownloadInputIpData);
        var retryInfo = new RetryUiInfo("GodSceneCreator, DownloadInputIpData");
        RetryUiManager.StartCountSecondShowNetworkRetryView(retryInfo);
        try
        {
            var handle = new GetRequestHandle(NetworkConfig.S3Url, "/InputIpData.json");
            for (int retryCount = 0; ;)
            {
                yield return Wait.For(HttpTool.SendGetRequest(handle));
                if (ReadSettings(handle, out string error))
                {
                    break;
                }

                World.Log.Error($"InputIpData.json download failed: , Error = {error}, retryCount={retryCount}");
                // Equality, not a lower bound, so a long outage is recorded once while the
                // attempts go on.
                if (++retryCount == NetworkConfig.RETRY_COUNT_MAX)
                {
                    Record("60s");
                }

                yield return NetworkConfig.RETRY_INTERVAL;
            }
        }
        finally
        {
            // In a finally block, so the countdown also ends when an exception breaks the loop.
            RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
        }

        TraceTool.Stop();
    }

    /// <summary>A file that cannot be read counts as one that did not arrive.</summary>
    private bool ReadSettings(GetRequestHandle handle, out string error)
    {
        error = handle.Error ?? "";
        if (handle.IsNetworkError || handle.IsHttpError)
        {
            return false;
        }

        try
        {
            var data = PlainJson.Read<InputIpData>(handle.ReceivedData?.Bytes);
            Record("Success");
            World.Log.Info("[Login] 3. DownLoad InputIpData.json Success");
            NetworkConfig.FetchInputIpData(data);
            // Reached after NetworkConfig has taken the data, so the caller may rely on the new
            // addresses. An exception other than JsonException is not turned into a retry.
            return true;
        }
        catch (JsonException unreadable)
        {
            error = unreadable.Message;
            return false;
        }
    }

    private IEnumerator<Wait> WaitRequestIsWhiteList()
    {
        const string Api = "/is_white_list";
        var handle = new PostRequestHandle(NetworkConfig.RootUrl ?? "", Api);
        handle.AddressTo(NetworkManager.Gateway);
        handle.SetUploadData(new ArrayBuffer(Google.Protobuf.MessageExtensions.ToByteArray(new Ts.IsWhiteListRequest { MachineCode = Plugin.UUID() })));
        for (int retryCount = 0; ; retryCount++)
        {
            yield return Wait.For(HttpTool.SendPostRequest(handle));
            // Null means no usable answer and leads to another try; false is a valid answer and
            // ends the loop like true.
            if (ReadAllowed(handle, out string error) is { } isAllowed)
            {
                NetworkConfig.SetIsWhiteList(isAllowed);
                if (isAllowed)
                {
                    NetworkConfig.RedirectToWhiteListServer();
                }

                yield break;
            }

            // Unlike the settings download, each failure is reported, counted from 0.
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.HttpAPIError, ClientErrorSubModEnum.ByteArrayToClassError, Api, (int)handle.StatusCode, retryCount, error);
            yield return NetworkConfig.RETRY_INTERVAL;
        }
    }

    private static bool? ReadAllowed(PostRequestHandle handle, out string error)
    {
        error = handle.Error ?? "";
        if (handle.IsHttpError || handle.IsNetworkError)
        {
            return null;
        }

        try
        {
            // A missing body is parsed as an empty message, whose flag has the protobuf default
            // false: the player counts as not listed, and no retry follows.
            return Ts.IsWhiteListResponse.Parser.ParseFrom(handle.ReceivedData?.Bytes ?? []).IsWhiteList;
        }
        catch (Google.Protobuf.InvalidProtocolBufferException unreadable)
        {
            error = unreadable.Message;
            return null;
        }
    }

    private static void Record(string outcome) => ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassLogin, 15, "1", outcome);
}
