using System.Globalization;
using Kavora.Client.Pool;

namespace Kavora.Client;

/// <summary>Puts a scene in the place of the running one and tries until it stands.</summary>
public class LoadSceneTask(string key) : ITask
{
    /// <summary>Scenes whose content is fetched ahead of them: the size of that download is told already.</summary>
    private static readonly HashSet<string> Told = [];

    private long _fileSize;
    private Action? _onSceneLoadedAction;
    private bool _isAborted;
    private int _run;

    public event Action<bool>? OnTaskCompleted;

    public AssetOperation<Node>? Handle { get; set; }

    public string Key { get; set; } = key;

    public Action<long>? OnReceiveDownloadSizeAction { get; set; }

    /// <summary>The load was given up, or the client has started over: its first scene must stay.</summary>
    private bool IsAborted => _isAborted || _run != Starts.Number;

    /// <summary>Tells the size of a scene's download, for whoever fetches the content before the scene.</summary>
    public static void TellDownload(string key, long size)
    {
        Told.Add(key);
        RecordSize(key, size);
    }

    public LoadSceneTask OnSceneLoaded(Action callback)
    {
        _onSceneLoadedAction = callback;
        return this;
    }

    /// <summary>The callback is never called: the task tries until it succeeds.</summary>
    public LoadSceneTask OnFail(Action callback) => this;

    /// <summary>The callback is never called.</summary>
    public LoadSceneTask OnReceiveLog(Action<string> callback) => this;

    public void ScheduleTask() => Run();

    public void Run()
    {
        _run = Starts.Number;
        CoroutineRunner.Run(Steps());
        OnTaskCompleted?.Invoke(false);
    }

    /// <summary>Only reports: the scene still loads. <see cref="Abort"/> ends the load.</summary>
    public void Cancel(bool poolCancel) => OnTaskCompleted?.Invoke(poolCancel);

    public void Abort() => _isAborted = true;

    private IEnumerator<Wait> Steps()
    {
        if (_fileSize == 0)
        {
            yield return Wait.For(AddressableSystem.GetDownloadSizeUntilSuccessByKey(Key, OnSize));
        }

        OnReceiveDownloadSizeAction?.Invoke(_fileSize);
        if (IsAborted)
        {
            yield break;
        }

        if (!Told.Remove(Key))
        {
            RecordSize(Key, _fileSize);
        }

        yield return Wait.For(LoadSceneUntilSuccessByKey(Key));
        if (IsAborted)
        {
            yield break;
        }

        Record("DownLoadOver", Key, "");
        if (Handle is not { IsValid: true, Result: { } scene })
        {
            Report("_Run", Key);
            yield break;
        }

        var roots = scene.Children;
        if (roots.FirstOrDefault(root => root.Name == "LocalizedPrefab")?.Get<LocalizedPrefab>() is { } localized)
        {
            yield return Wait.For(localized.WaitChangeLanguage(LanguageManager.CurrentLanguage));
            if (IsAborted)
            {
                yield break;
            }
        }

        App.World.Log.Info($"[DEBUG] LocalizedPrefab check done! rootObjects.Length: {roots.Count}");
        _onSceneLoadedAction?.Invoke();
    }

    private IEnumerator<Wait> LoadSceneUntilSuccessByKey(string key)
    {
        var retryInfo = new RetryUiInfo($"AddressableSystem, LoadSceneUntilSuccessByKey, key: {key}");
        while (true)
        {
            var attempt = Handle = ContentDelivery.LoadSceneAsync(key);
            yield return Wait.Until(() => attempt.IsDone);
            if (IsAborted)
            {
                ContentDelivery.UnloadScene(attempt);
                RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
                yield break;
            }

            if (!attempt.IsValid)
            {
                Report("LoadSceneUntilSuccessByKey", key);
            }
            else if (attempt.Status == OperationStatus.Succeeded)
            {
                RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
                yield break;
            }

            App.World.Log.Info($"the scene {key} cannot be loaded: {attempt.OperationException?.Message}");
            RetryUiManager.StartCountSecondShowNetworkRetryView(retryInfo);
            yield return NetworkConfig.RETRY_INTERVAL;

            // One more attempt would take the place of whatever scene stands by now.
            if (IsAborted)
            {
                RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
                yield break;
            }
        }
    }

    private void OnSize(AssetOperation<long> query)
    {
        _fileSize = query.Result;
        query.Release();
    }

    private static void RecordSize(string key, long size) => Record("DownLoadSize", size.ToString(CultureInfo.InvariantCulture), key);

    private static void Record(string arg1, string arg2, string arg3) =>
        ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassMachine, 3, arg1, arg2, arg3);

    private static void Report(string where, string key) => ActionRecordCenter.SendErrorMessageToServer(
        ClientErrorModuleEnum.HttpAPIError,
        ClientErrorSubModEnum.ByteArrayToClassError,
        null,
        -1,
        0,
        $"[LoadSceneTask] {where}, Handle is invalid! key: {key}");
}
