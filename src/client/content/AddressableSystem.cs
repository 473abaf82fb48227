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

    private static int mNextAssetHandleKey = 1;

    private readonly Dictionary<int, List<AssetOperation>> mAssetHandles = [];
    private readonly Dictionary<string, object> mMemoryCache = [];
    private readonly Dictionary<string, LocalizedPrefab> mLocalizedPrefabCache = [];
    private readonly Dictionary<string, AddressableTask> mTasks = [];
    private readonly Dictionary<string, List<IListener?>> mListeners = [];
    private readonly Dictionary<string, DownloadTask> mDownloadTasks = [];
    private TaskPool mTaskPool = null!;
    private TaskPool mDownloadPool = null!;
    private bool mDuplicate;

    public static AddressableSystem? Instance { get; private set; }

    public void Pause()
    {
        World.Log.Info($"[{TAG}] Pause");
        mTaskPool.Pause();
        mDownloadPool.Pause();
    }

    public void Resume()
    {
        World.Log.Info($"[{TAG}] Resume");
        mTaskPool.Resume();
        mDownloadPool.Resume();
    }

    /// <summary>Ends running catalog loads. The tasks' own steps go on.</summary>
    public void Stop()
    {
        World.Log.Info("[Addressable] AddressableSystem.Stop() 被呼叫");
        mCatalogLoads.ForEach(load => load.Stop());
        mCatalogLoads.Clear();
    }

    /// <summary>Forgets all loads and downloads; their callbacks are never called.</summary>
    public void ClearAllTask()
    {
        World.Log.Info("[Addressable] ClearAllTask");
        var pending = mTasks.Values.OfType<ITask>().Concat(mDownloadTasks.Values).ToArray();
        mTasks.Clear();
        mTaskPool.Cancel();
        mDownloadTasks.Clear();
        mDownloadPool.Cancel();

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
            mDuplicate = true;
            Node.Destroy();
            return;
        }

        World.Log.Info("[Addressable] AddressableSystem created");
        mTaskPool = new TaskPool(2);
        mDownloadPool = new TaskPool(2);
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
        if (mDuplicate || mDownloadTasks.Count == 0)
        {
            return;
        }

        foreach (var task in mDownloadTasks.Values.ToArray())
        {
            if (task.Progressing)
            {
                InvokeProgress(task.Key, task.PercentComplete);
            }
        }
    }
}
