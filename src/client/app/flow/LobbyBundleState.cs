/*
 * Downloads each prefab key and counts the completions; the last one starts a chain in which each
 * step begins when the one before is done: font, item icons, table of texts, change to the lobby.
 * The chain passes through coroutines and callbacks, and a login that was cut off is stopped only
 * at its end. The static _current remembers the state whose listeners are registered, so that a
 * new login or a logout can remove them. The size fields are static too and are set from outside
 * through SetProgress.
 */
using System.Text;

namespace Kavora.Client;

/// <summary>Fetches what the lobby needs: its content, the Chinese font, the icons of items, the texts.</summary>
public sealed class LobbyBundleState : ISceneState, IListener
{
    private static long _totalDownloadSize;
    private static long _downloadedSize;
    private static LobbyBundleState? _current;

    private readonly int _run = Starts.Number;
    /// <summary>
    /// A copy made at creation, since LoadBundleInfoState replaces its list at the next login.
    /// Counting and removing listeners both rely on the same keys that were registered.
    /// </summary>
    private readonly string[] _keys = [.. LoadBundleInfoState.prefabKeys];
    private int _taskDoneCount;

    private static bool IsLocal => GlobalDefine.LOAD_LOCAL_CATALOG;

    /// <summary>Told by whoever shows the progress.</summary>
    public static void SetProgress(long downloadedSize, long totalDownloadSize)
    {
        // The cast comes before the division, so 5 of 20 gives 0.25 and not 0. A total of zero
        // counts as no progress.
        ActionRecordCenter.mLoginProgress = totalDownloadSize == 0 ? 0 : (double)downloadedSize / totalDownloadSize;
        _downloadedSize = downloadedSize;
        _totalDownloadSize = totalDownloadSize;
    }

    public static long GetTotalDownloadSize() => _totalDownloadSize;

    public static void AddTotalDownSize(long totalDownloadSize) => _totalDownloadSize += totalDownloadSize;

    public static long GetDownloadedSize() => _downloadedSize;

    /// <summary>Where nothing can be read from a table, the built-in texts stand in: a lobby without words helps nobody.</summary>
    public static void AssignMultiLanguageSystem(string text)
    {
        LanguageManager.ResetLanguage(text);
        // Can be judged only after the reset, which is what fills the table from the text.
        if (LanguageManager.IsEmpty)
        {
            App.World.Log.Error("the table of texts holds none; the built-in ones stand in");
            LanguageManager.ResetLanguageInEditor();
        }

        LanguageManager.ReturnToChosen();
    }

    /// <summary>Gets the table of all texts and applies it.</summary>
    public static IEnumerator<Wait> WaitDownloadTextList(Action? onComplete)
    {
        TraceTool.Start(LoginTraceConfig.TextList);
        // With a local catalog nothing is requested, but the callback still runs, as the login
        // goes on from there.
        if (IsLocal)
        {
            ApplyLocalTable();
            onComplete?.Invoke();
            yield break;
        }

        App.World.Log.Info("DownLoad Language.txt");
        var retryInfo = new RetryUiInfo("LobbyBundleState");
        // Started once before the loop and stopped only on success, so the count runs on across
        // failed tries.
        RetryUiManager.StartCountSecondShowNetworkRetryView(retryInfo);
        string root = NetworkConfig.S3Url;
        // There is no last try: the loop ends only with an answer, because the callback that opens
        // the lobby waits behind it. Each try makes a new handle.
        for (int retryCount = 0; ; retryCount++)
        {
            var handle = new GetRequestHandle(root, "/Language.txt");
            yield return Wait.For(HttpTool.SendGetRequest(handle));
            if (!handle.IsNetworkError && !handle.IsHttpError)
            {
                RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
                App.World.Log.Info($"DownLoad Language.txt Success: downloadPath = {root}");
                // An answer without a body is read as no text at all, and the check for an empty
                // table decides what stands in.
                AssignMultiLanguageSystem(Encoding.UTF8.GetString(handle.ReceivedData?.Bytes ?? []));
                break;
            }

            App.World.Log.Error($"DownLoad Language.txt failed: downloadPath = {root},code = {(int)handle.StatusCode}, Error = {handle.Error}, retryCount = {retryCount}");
            yield return NetworkConfig.RETRY_INTERVAL;
        }

        onComplete?.Invoke();
        Record("7", "Success");
    }

    /// <summary>After a logout the state that was left behind must not count the next login's downloads.</summary>
    internal static void ForgetListeners()
    {
        _current?.RemoveListeners();
        _current = null;
    }

    public void StateBegin()
    {
        TraceTool.Start(LoginTraceConfig.DownloadPrefab);
        // Must run before _current is replaced, as the earlier state can be found only there.
        ForgetListeners();
        _current = this;
        _totalDownloadSize = LoadBundleInfoState.TotalDownloadSize;
        // Without keys no completion would ever arrive, so the chain is started directly.
        if (_keys.Length == 0)
        {
            OnAllPrefabLoaded();
            return;
        }

        var addressable = AddressableSystem.Instance!;
        foreach (string key in _keys)
        {
            var task = addressable.Download(key);
            // Listening begins before the task is scheduled, so that a download that finishes at
            // once is still counted.
            addressable.AddListener(key, this);
            task.ScheduleTask();
        }
    }

    /// <summary>
    /// Nothing is done with progress or loaded assets here; only completions move this state on.
    /// </summary>
    public void OnProgress(string key, float progress)
    {
    }

    public void OnAssetLoaded(string key, object? o)
    {
    }

    public void OnDownloadCompleted(string key)
    {
        // Equality lets the chain start once, with three keys at the third completion. It relies
        // on one completion for each key, and the keys are distinct.
        if (++_taskDoneCount == _keys.Length)
        {
            OnAllPrefabLoaded();
        }
    }

    /// <summary>
    /// Called by this class itself once the lobby has been set.
    /// </summary>
    public void StateEnd()
    {
        ForgetListeners();
        ActionRecordCenter.LoginEnd();
    }

    private void OnAllPrefabLoaded()
    {
        TraceTool.Stop();
        Record("6", "");
        AddressableSystem.Instance!.Run(WaitLoadFont());
    }

    private IEnumerator<Wait> WaitLoadFont()
    {
        TraceTool.Start(LoginTraceConfig.ChineseFont);
        // The extra font is fetched for this language only; the others go straight on to the
        // icons.
        if (LanguageManager.CurrentLanguage == Language.TW)
        {
            yield return Wait.For(LanguageManager.WaitLoadChineseFont());
        }

        TraceTool.Stop();
        TraceTool.Start(LoginTraceConfig.ItemIcon);
        AddressableSystem.Instance!.LoadAllSpriteFromAtlas(
            LoadBundleInfoState.spriteAtlasKey, OnItemIconsLoaded, onReceiveProgress: null, onFail: null, immediate: false);
    }

    private void OnItemIconsLoaded(Picture[] sprites)
    {
        var addressable = AddressableSystem.Instance!;
        foreach (var sprite in sprites)
        {
            // Each icon is cached under its own name before the texts are fetched, so the cache is
            // filled by the time the lobby opens.
            addressable.Cache(sprite.Name, sprite);
        }

        TraceTool.Stop();
        addressable.Run(WaitDownloadTextList(OnTextListLoaded));
    }

    private void OnTextListLoaded()
    {
        // The player may have left during the downloads; a run that was cut off must neither
        // report a login nor open the lobby.
        if (SceneStateController.IsCutOff(_run))
        {
            return;
        }

        // The network manager is told before the scene changes, so that it knows of the login when
        // the lobby state begins.
        GameManager.Instance!.GetNetworkManager()!.OnLoginToLobby();
        GameManager.Instance.SetState(SCENE_STATE.GAME_LOBBY);
        StateEnd();
        TraceTool.Stop();
    }

    private void RemoveListeners()
    {
        foreach (string key in _keys)
        {
            AddressableSystem.Instance!.RemoveListener(key, this);
        }
    }

    /// <summary>
    /// Reads the table from the data folder in place of a download. A missing file is logged and
    /// does not stop the login.
    /// </summary>
    private static void ApplyLocalTable()
    {
        string file = Path.Combine(App.World.Device.DataFolder, "_Main", "Resources", "Language.txt");
        if (File.Exists(file))
        {
            AssignMultiLanguageSystem(File.ReadAllText(file));
            return;
        }

        App.World.Log.Error($"{file} is missing; the built-in texts stand in");
        LanguageManager.ResetLanguageInEditor();
    }

    private static void Record(string step, string outcome) => ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassLogin, 15, step, outcome);
}
