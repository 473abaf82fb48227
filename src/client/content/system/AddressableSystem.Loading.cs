namespace Kavora.Client;

public sealed partial class AddressableSystem
{
    /// <summary>The pending load of the key or a new one. Nothing runs until the task is scheduled.</summary>
    public AddressableTask<T> LoadAsset<T>(string key)
        where T : class
    {
        DownloadTask? running = null;
        if (_downloadTasks.TryGetValue(key, out var download))
        {
            if (download.Start)
            {
                running = download;
            }
            else
            {
                _downloadPool.Remove(download);
            }
        }

        var task = _tasks.TryGetValue(key, out var pending)
            ? (AddressableTask<T>)pending
            : new AddressableTask<T>(this, key) { AssetHandleKey = _nextAssetHandleKey++ };
        if (running is not null)
        {
            task.WaitDownload(running);
        }

        return task;
    }

    public void Schedule<T>(AddressableTask<T> task)
        where T : class
    {
        _tasks[task.Key] = task;
        _taskPool.Execute(task);
    }

    public void Immediately<T>(AddressableTask<T> task)
        where T : class
    {
        if (!_tasks.ContainsKey(task.Key))
        {
            _tasks[task.Key] = task;
            task.Run();
        }
        else if (!task.Start)
        {
            _taskPool.Remove(task);
            task.Run();
            World.Log.Info($"[Addressable] 將 Task {task.Key} 從佇列移除，並立即執行");
        }
    }

    public bool TaskExist(string key) => _tasks.ContainsKey(key);

    /// <summary>A load has ended: whoever follows the key hears of it and is forgotten, also those who only wait for its download.</summary>
    public void OnTaskComplete(string key, object result)
    {
        _tasks.Remove(key);
        if (_downloadTasks.TryGetValue(key, out var download))
        {
            download.CompleteAtOnce();
        }

        InvokeCompleted(key, result);
        RemoveListener(key);
    }

    public void OnTaskFail(string key)
    {
        _tasks.Remove(key);
        RemoveListener(key);
    }

    public LoadSceneTask LoadScene(string sceneName) => new(sceneName);

    /// <summary>The pending download of the key or a new one, which is neither registered nor queued yet.</summary>
    public DownloadTask Download(string key)
    {
        if (_downloadTasks.TryGetValue(key, out var pending))
        {
            return pending;
        }

        return new DownloadTask(this, key)
            .OnComplete(() =>
            {
                _downloadTasks.Remove(key);
                InvokeDownloadCompleted(key);
            })
            .OnFail(() => _downloadTasks.Remove(key));
    }

    public void Schedule(DownloadTask task)
    {
        _downloadTasks[task.Key] = task;
        _downloadPool.Execute(task);
    }

    public bool DownloadExist(string key) => _downloadTasks.ContainsKey(key);

    public bool GetDownloadTask(string key, out DownloadTask? task) => _downloadTasks.TryGetValue(key, out task);
}
