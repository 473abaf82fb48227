/*
 * Collects template keys, loads them in order and hands the templates out by key. Keys are added
 * first, then StartDownload runs the coroutine that drops unknown keys, loads the rest and raises
 * OnDownloadCompleted. GetPrefab searches the load records, and destroying the component stops the
 * coroutine and releases them.
 */
namespace Kavora.Client;

/// <summary>Loads a list of templates one after another for a screen that needs them all, and releases them with it.</summary>
public class AssetDownloader(Node node) : Component(node)
{
    private readonly List<string> _customPrefabKeys = [];
    /// <summary>
    /// Sized when the download starts, with slots that stay null until their turn comes, so readers
    /// must expect gaps.
    /// </summary>
    private AddressableHandleSceneObjectWrap?[] _prefabHandleList = [];
    private StepTask? _downloadAllAssetCoroutine;

    /// <summary>Raised once all listed templates are here; ask <see cref="IsCompleted"/> first.</summary>
    public event Action? OnDownloadCompleted;

    public bool IsCompleted { get; private set; }

    public static string? GetPrimaryKeyFromAssetReference(AssetReference reference)
    {
        if (ContentDelivery.Locates(reference.RuntimeKey))
        {
            return reference.RuntimeKey;
        }

        App.World.Log.Error("[AssetDownloader] ResourceLocator not found!");
        return null;
    }

    public void AddPrefabKey(string key) => _customPrefabKeys.Add(key);

    public void AddPrefabReference(AssetReference reference)
    {
        if (GetPrimaryKeyFromAssetReference(reference) is { } key)
        {
            AddPrefabKey(key);
        }
    }

    /// <summary>
    /// Keys must be added before this call, since one added while the loads run gets no slot.
    /// </summary>
    public void StartDownload() => _downloadAllAssetCoroutine = CoroutineRunner.Run(WaitDownloadAllAssets());

    /// <summary>The template whose key is the given one, or else the first whose key is a part of it.</summary>
    public Template<Component>? GetPrefab(string key)
    {
        var filled = _prefabHandleList.OfType<AddressableHandleSceneObjectWrap>().ToList();
        // An exact match wins over list order. Otherwise "shop/item2" is served by a record with
        // the key "shop/item", and among several such records the one added first is taken.
        var found = filled.Find(wrap => wrap.Key == key) ?? filled.Find(wrap => key.Contains(wrap.Key));
        if (found is not null)
        {
            // Null without a log entry while the record has no handle or no result yet.
            return found.Handle?.Result;
        }

        World.Log.Error($"[AssetDownloader] prefab not found! key: {key}", this);
        return null;
    }

    public Template<Component>? GetPrefab(AssetReference? reference) =>
        reference is not null && GetPrimaryKeyFromAssetReference(reference) is { } key ? GetPrefab(key) : null;

    protected override void OnDestroyed()
    {
        // Stopped before the release, so that the coroutine starts no further load afterwards.
        CoroutineRunner.Stop(_downloadAllAssetCoroutine);
        foreach (var handleWrap in _prefabHandleList)
        {
            AddressableSystem.ReleaseAddressableHandleWrap(handleWrap);
        }
    }

    private IEnumerator<Wait> WaitDownloadAllAssets()
    {
        IsCompleted = false;
        // Filtered before the array is sized, so that slots and keys share their indexes.
        _customPrefabKeys.RemoveAll(IsNotOnCatalog);
        _prefabHandleList = new AddressableHandleSceneObjectWrap?[_customPrefabKeys.Count];
        for (int i = 0; i < _prefabHandleList.Length; i++)
        {
            // Stored before the wait, so that OnDestroyed can also release a load that is still
            // pending.
            var handleWrap = _prefabHandleList[i] = new AddressableHandleSceneObjectWrap(_customPrefabKeys[i]);
            yield return Wait.For(AddressableSystem.WaitLoadSceneObject(handleWrap));
        }

        // Set before the event, so that handlers already see the finished state.
        IsCompleted = true;
        OnDownloadCompleted?.Invoke();
    }

    private bool IsNotOnCatalog(string key)
    {
        if (AddressableSystem.CheckExistOnCatalog<Template<Component>>(key))
        {
            return false;
        }

        World.Log.Error($"[AssetLoader] not on catalog: {key}");
        return true;
    }
}
