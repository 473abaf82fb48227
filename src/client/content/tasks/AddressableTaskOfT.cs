using Kavora.Client.Pool;

namespace Kavora.Client;

/// <summary>Sizes, downloads and loads one asset and hands it to all who asked for its key.</summary>
public class AddressableTask<T>(AddressableSystem addressable, string key) : AddressableTask, ITask
    where T : class
{
    private readonly AddressableSystem mAddressable = addressable;
    private Action<T>? OnCompleteAction;
    private Action? OnFailAction;
    private Action<float>? OnReceiveProgressAction;
    private Action<long>? OnReceiveDownloadSizeAction;
    private Action<int>? OnReceiveCurrentDownloadedSizeAction;
    private Action<float>? OnReceiveSpeedAction;
    private Action<float>? OnReceiveElapsedTimeAction;
    private Action<string>? OnReceiveLogAction;
    private DownloadTask? mDownloadTask;
    private bool mMemoryCache;
    private bool _isCancel;

    public event Action<bool>? OnTaskCompleted;

    public string Key { get; } = key;

    public bool Start { get; private set; }

    public AddressableTask<T> OnComplete(Action<T>? callback)
    {
        OnCompleteAction += callback;
        return this;
    }

    public AddressableTask<T> OnFail(Action? callback)
    {
        OnFailAction += callback;
        return this;
    }

    public AddressableTask<T> OnReceiveProgress(Action<float>? callback)
    {
        OnReceiveProgressAction += callback;
        return this;
    }

    public AddressableTask<T> OnReceiveDownloadSize(Action<long> callback)
    {
        OnReceiveDownloadSizeAction += size =>
        {
            FileSize = size;
            callback(size);
        };
        return this;
    }

    public AddressableTask<T> OnReceiveCurrentDownloadedSize(Action<int> callback)
    {
        OnReceiveCurrentDownloadedSizeAction += callback;
        return this;
    }

    public AddressableTask<T> OnReceiveSpeed(Action<float> callback)
    {
        OnReceiveSpeedAction += callback;
        return this;
    }

    public AddressableTask<T> OnReceiveElapsedTime(Action<float> callback)
    {
        OnReceiveElapsedTimeAction += callback;
        return this;
    }

    public AddressableTask<T> OnReceiveLog(Action<string> callback)
    {
        OnReceiveLogAction += callback;
        return this;
    }

    /// <summary>Whether the loaded asset stays in the asset system's memory cache.</summary>
    public AddressableTask<T> MemoryCache(bool cache)
    {
        mMemoryCache = cache;
        return this;
    }

    /// <summary>Loads only after a running download of the same key has ended.</summary>
    public void WaitDownload(DownloadTask download) => mDownloadTask = download;

    /// <summary>Queues the task. Where one of the key is pending, the callbacks already ride on it.</summary>
    public void ScheduleTask()
    {
        if (!mAddressable.TaskExist(Key) && !CheckCache())
        {
            mAddressable.Schedule(this);
        }
    }

    public void Immediately() => mAddressable.Immediately(this);

    /// <summary>Completes the task from the memory cache, if the key is there.</summary>
    public bool CheckCache()
    {
        if (!mAddressable.TryGetCache(Key, out object? cached))
        {
            return false;
        }

        InvokeComplete((T)cached!);
        OnTaskCompleted?.Invoke(false);
        return true;
    }

    public void Run()
    {
        Start = true;
        if (CheckCache())
        {
            return;
        }

        if (mDownloadTask is null || mDownloadTask.HasEnded)
        {
            Flow();
            return;
        }

        mDownloadTask.Ended += () =>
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
        _isCancel = true;
        OnTaskCompleted?.Invoke(poolCancel);
    }

    public void InvokeComplete(T result)
    {
        mAddressable.OnTaskComplete(Key, result);
        OnReceiveProgressAction.TryInvoke(1);
        OnCompleteAction.TryInvoke(result);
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

        if (mStatus != OperationStatus.Succeeded)
        {
            mAddressable.OnTaskFail(Key);
            OnFailAction.TryInvoke();
            yield break;
        }

        OnReceiveDownloadSizeAction?.Invoke(FileSize);
        var handleWrap = new AddressableHandleWrap<T>(Key);
        yield return Wait.For(AddressableSystem.LoadAssetUntilSuccessByKey(handleWrap));
        if (handleWrap.Handle is not { Result: { } result } handle)
        {
            yield break;
        }

        if (_isCancel)
        {
            handle.Release();
            yield break;
        }

        if (AssetHandleKey > 0)
        {
            mAddressable.TrackHandle(AssetHandleKey, handle);
        }

        OnReceiveProgressAction?.Invoke(1);
        if (LocalizedPrefab.Of(Key, result) is { } localized)
        {
            if (mMemoryCache)
            {
                mAddressable.CacheLocalizedPrefab(Key, localized);
                LanguageManager.AddLocalizedPrefab(localized);
            }

            yield return Wait.For(localized.WaitChangeLanguage(LanguageManager.CurrentLanguage));
            if (_isCancel)
            {
                mAddressable.RemoveCache(Key);
                yield break;
            }
        }

        if (mMemoryCache)
        {
            mAddressable.Cache(Key, result);
        }

        InvokeComplete(result);
    }
}
