/*
 * Takes one asset from its key to the callbacks of all who asked for it. Callers add callbacks,
 * then call ScheduleTask or Immediately, and AddressableSystem or its pool calls Run. Run answers
 * from the memory cache if it can, otherwise waits for a running download of the key and starts
 * the coroutine Steps, which asks the size, loads, sets the language and caches. Both ways end in
 * InvokeComplete. Cancel only sets a flag, which Steps reads after its waits.
 */
using Kavora.Client.Pool;

namespace Kavora.Client;

/// <summary>Sizes, downloads and loads one asset and hands it to all who asked for its key.</summary>
public class AddressableTask<T>(AddressableSystem addressable, string key) : AddressableTask, ITask
    where T : class
{
    private readonly AddressableSystem _addressable = addressable;
    private Action<T>? _onCompleteAction;
    private Action? _onFailAction;
    private Action<float>? _onReceiveProgressAction;
    private Action<long>? _onReceiveDownloadSizeAction;
    private DownloadTask? _downloadTask;
    private bool _memoryCache;
    private bool _isCancel;

    /// <summary>
    /// Raised as soon as Flow has started the coroutine, not when the asset is there; the callbacks
    /// of OnComplete tell that.
    /// </summary>
    public event Action<bool>? OnTaskCompleted;

    public string Key { get; } = key;

    public bool Start { get; private set; }

    public AddressableTask<T> OnComplete(Action<T>? callback)
    {
        _onCompleteAction += callback;
        return this;
    }

    public AddressableTask<T> OnFail(Action? callback)
    {
        _onFailAction += callback;
        return this;
    }

    public AddressableTask<T> OnReceiveProgress(Action<float>? callback)
    {
        _onReceiveProgressAction += callback;
        return this;
    }

    public AddressableTask<T> OnReceiveDownloadSize(Action<long> callback)
    {
        _onReceiveDownloadSizeAction += size =>
        {
            FileSize = size;
            callback(size);
        };
        return this;
    }

    /// <summary>The callback is never called, nor are the next three: a load tells nothing of its course but its size and its end.</summary>
    public AddressableTask<T> OnReceiveCurrentDownloadedSize(Action<int> callback) => this;

    public AddressableTask<T> OnReceiveSpeed(Action<float> callback) => this;

    public AddressableTask<T> OnReceiveElapsedTime(Action<float> callback) => this;

    public AddressableTask<T> OnReceiveLog(Action<string> callback) => this;

    /// <summary>Whether the loaded asset stays in the asset system's memory cache.</summary>
    public AddressableTask<T> MemoryCache(bool cache)
    {
        _memoryCache = cache;
        return this;
    }

    /// <summary>Loads only after a running download of the same key has ended.</summary>
    public void WaitDownload(DownloadTask download) => _downloadTask = download;

    /// <summary>Queues the task. Where one of the key is pending, the callbacks already ride on it.</summary>
    public void ScheduleTask()
    {
        // The order matters: a pending task of the key is left to finish by itself, and only
        // without one may the cache complete this task on the spot.
        if (!_addressable.TaskExist(Key) && !CheckCache())
        {
            _addressable.Schedule(this);
        }
    }

    public void Immediately() => _addressable.Immediately(this);

    /// <summary>Completes the task from the memory cache, if the key is there.</summary>
    public bool CheckCache()
    {
        if (!_addressable.TryGetCache(Key, out object? cached))
        {
            return false;
        }

        // The cached object must be a T, or the cast throws: a key is to be asked for with the
        // type it was cached under.
        InvokeComplete((T)cached!);
        OnTaskCompleted?.Invoke(false);
        return true;
    }

    public void Run()
    {
        // From here on AddressableSystem.Immediately no longer takes the task out of the queue to
        // run it a second time.
        Start = true;
        if (CheckCache())
        {
            return;
        }

        if (_downloadTask is null || _downloadTask.HasEnded)
        {
            Flow();
            return;
        }

        // Ended also comes when the download fails or is cancelled, and the load then goes ahead
        // on its own. The cache is asked again because the asset may have got there during the
        // wait.
        _downloadTask.Ended += () =>
        {
            if (!_isCancel && !CheckCache())
            {
                Flow();
            }
        };
    }

    public void Cancel(bool poolCancel)
    {
        App.World.Log.Info($"[Addressable] Cancel Task({Key})");
        // Neither the complete nor the fail callbacks are called after this by Steps, which stops
        // at its next look at the flag.
        _isCancel = true;
        OnTaskCompleted?.Invoke(poolCancel);
    }

    public void InvokeComplete(T result)
    {
        // The system forgets the key first, so a callback below that asks for the same key gets a
        // new task and not this finished one.
        _addressable.OnTaskComplete(Key, result);
        _onReceiveProgressAction.TryInvoke(1);
        _onCompleteAction.TryInvoke(result);
    }

    private void Flow()
    {
        CoroutineRunner.Run(Steps());
        OnTaskCompleted?.Invoke(false);
    }

    private IEnumerator<Wait> Steps()
    {
        yield return Wait.For(GetDownloadSize(Key));
        if (_isCancel)
        {
            yield break;
        }

        // The size query repeats until it succeeds, so another status means that it was given up
        // because the client is quitting.
        if (mStatus != OperationStatus.Succeeded)
        {
            _addressable.OnTaskFail(Key);
            _onFailAction.TryInvoke();
            yield break;
        }

        _onReceiveDownloadSizeAction?.Invoke(FileSize);
        var handleWrap = new AddressableHandleWrap<T>(Key);
        yield return Wait.For(AddressableSystem.LoadAssetUntilSuccessByKey(handleWrap));
        // Without a handle the load was given up on quitting, and no callback is called.
        if (handleWrap.Handle is not { Result: { } result } handle)
        {
            yield break;
        }

        // The handle is not tracked yet, so it has to be released here.
        if (_isCancel)
        {
            handle.Release();
            yield break;
        }

        // At 0, the value of a key that was never set, the handle is not tracked.
        if (AssetHandleKey > 0)
        {
            _addressable.TrackHandle(AssetHandleKey, handle);
        }

        // Comes before the language is set; InvokeComplete reports 1 once more at the end.
        _onReceiveProgressAction?.Invoke(1);
        if (LocalizedPrefab.Of(Key, result) is { } localized)
        {
            if (_memoryCache)
            {
                _addressable.CacheLocalizedPrefab(Key, localized);
                LanguageManager.AddLocalizedPrefab(localized);
            }

            yield return Wait.For(localized.WaitChangeLanguage(LanguageManager.CurrentLanguage));
            if (_isCancel)
            {
                // The localized prefab may have been cached before the wait, so a cancelled load
                // takes the key out again.
                _addressable.RemoveCache(Key);
                yield break;
            }
        }

        // Caching comes before InvokeComplete, which can end a download of the key that another
        // task waits for; that task then finds the asset in the cache instead of loading it again.
        if (_memoryCache)
        {
            _addressable.Cache(Key, result);
        }

        InvokeComplete(result);
    }
}
