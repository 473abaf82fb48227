using Kavora.Client.Pool;

namespace Kavora.Client;

/// <summary>
/// The one way to assets by key. At most one load and one download of a key are pending; whoever asks meanwhile rides on them. Loaded
/// assets stay until their owner key is released, cached ones until they are removed.
/// </summary>
public sealed partial class AddressableSystem(Node node) : Component(node)
{
    public const string TAG = "Addressable";

    public const string CATALOG_NAME = "catalog_main";

    /// <summary>Only the scripts read and set it.</summary>
    public static bool Init;

    private static int _nextAssetHandleKey = 1;

    private readonly Dictionary<int, List<AssetOperation>> _assetHandles = [];
    private readonly Dictionary<string, object> _memoryCache = [];
    private readonly Dictionary<string, LocalizedPrefab> _localizedPrefabCache = [];
    private readonly Dictionary<string, AddressableTask> _tasks = [];
    private readonly Dictionary<string, List<IListener?>> _listeners = [];
    private readonly Dictionary<string, DownloadTask> _downloadTasks = [];
    private TaskPool _taskPool = null!;
    private TaskPool _downloadPool = null!;
    private bool _duplicate;

    public static AddressableSystem? Instance { get; private set; }

    public void Pause()
    {
        World.Log.Info($"[{TAG}] Pause");
        _taskPool.Pause();
        _downloadPool.Pause();
    }

    public void Resume()
    {
        World.Log.Info($"[{TAG}] Resume");
        _taskPool.Resume();
        _downloadPool.Resume();
    }

    /// <summary>Ends running catalog loads. The tasks' own steps go on.</summary>
    public void Stop()
    {
        World.Log.Info("[Addressable] AddressableSystem.Stop() 被呼叫");
        _catalogLoads.ForEach(load => load.Stop());
        _catalogLoads.Clear();
    }

    /// <summary>Forgets all loads and downloads; their callbacks are never called.</summary>
    public void ClearAllTask()
    {
        World.Log.Info("[Addressable] ClearAllTask");
        var pending = _tasks.Values.OfType<ITask>().Concat(_downloadTasks.Values).ToArray();
        _tasks.Clear();
        _taskPool.Cancel();
        _downloadTasks.Clear();
        _downloadPool.Cancel();

        // A worker lets go of a task as soon as it loads, so that the pools no longer know it.
        foreach (var task in pending)
        {
            task.Cancel(true);
        }
    }

    protected override void OnCreated()
    {
        if (Instance.Exists() && !Instance.Is(this))
        {
            _duplicate = true;
            Node.Destroy();
            return;
        }

        World.Log.Info("[Addressable] AddressableSystem created");
        _taskPool = new TaskPool(2);
        _downloadPool = new TaskPool(2);
        Instance = this;
        World.Scenes.Loaded += ReleaseUnseen;
        if (Node.Parent.Is(World.Scenes.Current))
        {
            World.Scenes.KeepAlive(Node);
        }
    }

    protected override void OnDestroyed() => World.Scenes.Loaded -= ReleaseUnseen;

    protected override void OnFrame()
    {
        if (_duplicate || _downloadTasks.Count == 0)
        {
            return;
        }

        foreach (var task in _downloadTasks.Values.ToArray())
        {
            if (task.Progressing)
            {
                InvokeProgress(task.Key, task.PercentComplete);
            }
        }
    }
}
