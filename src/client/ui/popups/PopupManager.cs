namespace Kavora.Client;

/// <summary>Keeps popups from piling up: queued ones come one after the other, and none while anything shows.</summary>
public class PopupManager
{
    private static PopupManager? instance;

    private readonly List<string> mShowing = [];
    private Queue<PendingUI> mQueue = new();

    private PopupManager() => App.World.Scenes.Loaded += OnSceneLoaded;

    public static PopupManager GetInstance() => instance ??= new PopupManager();

    /// <summary>A key marked twice must be dismissed twice.</summary>
    public void OnShowUI(string key) => mShowing.Add(key);

    public void OnDismissUI(string key) => mShowing.Remove(key);

    /// <summary>Something shows or waits.</summary>
    public bool NeedPending() => mShowing.Count > 0 || mQueue.Count > 0;

    public void Enqueue(PendingUI pendingUI) => mQueue.Enqueue(pendingUI);

    public void DequeueByTag(string tag) => Keep(pending => pending.Tag is null || pending.Tag != tag);

    /// <summary>The last step of a frame. One that cannot be shown is dropped; the next one has its turn a frame later.</summary>
    public void LateUpdate()
    {
        if (mShowing.Count == 0 && mQueue.TryDequeue(out var next) && next.Show() && next.InvokeOnShowUI)
        {
            mShowing.Add(next.Key);
        }
    }

    public void Release()
    {
        App.World.Scenes.Loaded -= OnSceneLoaded;
        instance = null;
    }

    private void OnSceneLoaded(string scene)
    {
        mShowing.Clear();
        Keep(static pending => !pending.DestroyOnLoadScene);
    }

    private void Keep(Func<PendingUI, bool> test) => mQueue = new Queue<PendingUI>(mQueue.Where(test));
}
