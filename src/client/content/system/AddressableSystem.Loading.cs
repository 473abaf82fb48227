namespace Kavora.Client;

public sealed partial class AddressableSystem
{
    /// <summary>The pending load of the key or a new one. Nothing runs until the task is scheduled.</summary>
    public AddressableTask<T> LoadAsset<T>(string key)
        where T : class
    {
        DownloadTask? running = null;
        if (mDownloadTasks.TryGetValue(key, out var download))
        {
            if (download.Start)
            {
                running = download;
            }
            else
            {
                mDownloadPool.Remove(download);
            }
        }

        var task = mTasks.TryGetValue(key, out var pending)
            ? (AddressableTask<T>)pending
            : new AddressableTask<T>(this, key) { AssetHandleKey = mNextAssetHandleKey++ };
        if (running is not null)
        {
            task.WaitDownload(running);
        }

        return task;
    }

    public void Schedule<T>(AddressableTask<T> task)
        where T : class
    {
        mTasks[task.Key] = task;
        mTaskPool.Execute(task);
    }

    public void Immediately<T>(AddressableTask<T> task)
        where T : class
    {
        if (!mTasks.ContainsKey(task.Key))
        {
            mTasks[task.Key] = task;
            task.Run();
        }
        else if (!task.Start)
        {
            mTaskPool.Remove(task);
            task.Run();
            World.Log.Info($"[Addressable] 將 Task {task.Key} 從佇列移除，並立即執行");
        }
    }

    public bool TaskExist(string key) => mTasks.ContainsKey(key);

    /// <summary>A load has ended: whoever follows the key hears of it and is forgotten, also those who only wait for its download.</summary>
    public void OnTaskComplete(string key, object result)
    {
        mTasks.Remove(key);
        if (mDownloadTasks.TryGetValue(key, out var download))
        {
            download.CompleteAtOnce();
        }

        InvokeCompleted(key, result);
        RemoveListener(key);
    }

    public void OnTaskFail(string key)
    {
        mTasks.Remove(key);
        RemoveListener(key);
    }

    public LoadSceneTask LoadScene(string sceneName) => new(sceneName);

    /// <summary>The pending download of the key or a new one, which is neither registered nor queued yet.</summary>
    public DownloadTask Download(string key)
    {
        if (mDownloadTasks.TryGetValue(key, out var pending))
        {
            return pending;
        }

        return new DownloadTask(this, key)
            .OnComplete(() =>
            {
                mDownloadTasks.Remove(key);
                InvokeDownloadCompleted(key);
            })
            .OnFail(() => mDownloadTasks.Remove(key));
    }

    public void Schedule(DownloadTask task)
    {
        mDownloadTasks[task.Key] = task;
        mDownloadPool.Execute(task);
    }

    public bool DownloadExist(string key) => mDownloadTasks.ContainsKey(key);

    public bool GetDownloadTask(string key, out DownloadTask? task) => mDownloadTasks.TryGetValue(key, out task);
}
