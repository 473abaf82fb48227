/*
 * Downloads what a key still needs and tells its followers when that has ended. ScheduleTask
 * completes the task at once if the asset is in memory, and otherwise queues it unless the key has
 * a download already; Run then starts the coroutine Steps, which asks the size and downloads if it
 * is above 0. Complete takes effect once, and not after a failure or a cancel. A load of the same
 * key listens to Ended to begin its own work.
 */
using Kavora.Client.Pool;

namespace Kavora.Client;

/// <summary>Brings the bundles of one key onto this machine and loads nothing.</summary>
public class DownloadTask(AddressableSystem addressable, string key) : BaseTask, ITask
{
    private readonly AddressableSystem _addressable = addressable;
    /// <summary>
    /// The latest attempt; each retry puts a new operation here, so the progress can fall back.
    /// </summary>
    private AssetOperation? _operation;
    private bool _operationCompleted;
    private float _percentComplete;
    private bool _isCancel;

    public event Action<bool>? OnTaskCompleted;

    /// <summary>The task will do nothing more: completed, failed or cancelled.</summary>
    internal event Action? Ended;

    public bool Start { get; private set; }

    /// <summary>A download is under way.</summary>
    public bool Progressing { get; private set; }

    public bool IsDone { get; private set; }

    public string Key { get; set; } = key;

    /// <summary>A download holds no asset.</summary>
    public int AssetHandleKey => 0;

    public Action? OnCompleteAction { get; private set; }

    public Action? OnFailAction { get; private set; }

    /// <summary>
    /// After completion the stored 1 counts, since the operation is released by then or never
    /// existed. Before the first attempt the answer is 0.
    /// </summary>
    public float PercentComplete =>
        _operationCompleted ? _percentComplete : _operation is { IsValid: true } ? _operation.PercentComplete : 0;

    internal bool HasEnded => IsDone || _isCancel;

    public DownloadTask OnComplete(Action callback)
    {
        OnCompleteAction += callback;
        return this;
    }

    public DownloadTask OnFail(Action callback)
    {
        OnFailAction += callback;
        return this;
    }

    public void ScheduleTask()
    {
        if (_addressable.CacheExist(Key))
        {
            App.World.Log.Info($"[Addressable] CacheExist ({Key})");
            CompleteAtOnce();
        }
        else if (_addressable.DownloadExist(Key))
        {
            // This instance is not queued. Download hands out the pending task of a key, so
            // callbacks added to that one are already in place.
            App.World.Log.Info($"[Addressable] DownloadExist ({Key})");
        }
        else
        {
            _addressable.Schedule(this);
        }
    }

    public void Run()
    {
        // AddressableSystem.LoadAsset reads this: it waits for a download that has started and
        // takes one that has not out of the queue.
        Start = true;
        if (_addressable.CacheExist(Key))
        {
            CompleteAtOnce();
            return;
        }

        CoroutineRunner.Run(Steps());
        OnTaskCompleted?.Invoke(false);
    }

    public void Cancel(bool poolCancel)
    {
        App.World.Log.Info($"[Addressable] Cancel Task({Key})");
        // Set before the events, so that whoever hears them sees HasEnded as true. The transfer
        // itself is not stopped, and Steps ends after its wait.
        _isCancel = true;
        OnTaskCompleted?.Invoke(poolCancel);
        Ended?.Invoke();
    }

    /// <summary>The key's asset is in memory, so that nothing is left to download.</summary>
    internal void CompleteAtOnce()
    {
        Complete();
        OnTaskCompleted?.Invoke(false);
    }

    private IEnumerator<Wait> Steps()
    {
        App.World.Log.Info($"下載key: {Key}");
        yield return Wait.For(GetDownloadSize(Key));
        // During the wait the task may have been cancelled, or completed by a load of the same
        // key.
        if (HasEnded)
        {
            yield break;
        }

        if (mStatus != OperationStatus.Succeeded)
        {
            App.World.Log.Info($"[Addressable] GetDownloadSize ({Key}) Fail");
            IsDone = true;
            OnFailAction.TryInvoke();
            Ended?.Invoke();
            yield break;
        }

        // With 0 bytes left there is nothing to fetch, and the task goes straight to Complete.
        if (FileSize > 0)
        {
            Progressing = true;
            yield return Wait.For(
                AddressableSystem.DownloadDependencyUntilSuccessByKey(Key, operation => mStatus = operation.Status, attempt => _operation = attempt));
            Progressing = false;
            _operation?.Release();
            // A task cancelled during the transfer counts as done from here, and Complete below
            // returns without calling its callbacks.
            IsDone |= _isCancel;
        }

        Complete();
    }

    private void Complete()
    {
        // Steps and CompleteAtOnce can both arrive here; the second finds HasEnded true and calls
        // nothing twice.
        if (HasEnded)
        {
            return;
        }

        _operationCompleted = true;
        _percentComplete = 1;
        // Set before the callbacks, so that a call back into this task stops at the check above.
        // Ended comes last: by then the callback added by AddressableSystem.Download has removed
        // the key, and a waiting load starts with no download pending.
        IsDone = true;
        OnCompleteAction.TryInvoke();
        Ended?.Invoke();
    }
}
