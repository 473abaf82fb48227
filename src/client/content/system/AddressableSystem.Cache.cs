/*
 * Keeps loaded things at hand in tables that are cleared separately. Handles are listed under a
 * number, the owner key, and are released together by ReleaseHandle; cached objects and localized
 * prefabs lie under the asset key and leave through RemoveCache. Neither way touches the other's
 * table, while ClearCache concerns only the downloaded files.
 */
namespace Kavora.Client;

public sealed partial class AddressableSystem
{
    /// <summary>Keeps a loaded asset until its owner key is released.</summary>
    public void TrackHandle(int key, AssetOperation handle)
    {
        if (!_assetHandles.TryGetValue(key, out var handles))
        {
            _assetHandles[key] = handles = [];
        }

        handles.Add(handle);
    }

    public void ReleaseHandle(int key)
    {
        // The list leaves the table before its handles are released, so a second call with the
        // same key does nothing. Zero and negative keys are ignored.
        if (key > 0 && _assetHandles.Remove(key, out var handles))
        {
            handles.ForEach(handle => handle.Release());
        }
    }

    public void CancelLoading<T>(AssetOperation<T> handle) => handle.Release();

    public void DebugAssetHandles()
    {
        foreach (var (key, handles) in _assetHandles)
        {
            handles.ForEach(handle => World.Log.Info($"{key}   {handle.DebugName}"));
        }
    }

    public void Cache(string key, object? obj)
    {
        // Storing null takes the whole entry away, the localized prefab of the key included.
        if (obj is null)
        {
            RemoveCache(key);
        }
        else
        {
            _memoryCache[key] = obj;
        }
    }

    public object? Cache(string key) => _memoryCache.GetValueOrDefault(key);

    public bool CacheExist(string key) => _memoryCache.ContainsKey(key);

    public bool TryGetCache(string? key, out object? obj)
    {
        obj = null;
        // The check comes first because a dictionary throws on a null key.
        return !string.IsNullOrEmpty(key) && _memoryCache.TryGetValue(key, out obj);
    }

    /// <summary>True for a cached key, even when its object is of another type and none comes back.</summary>
    public bool TryGetCache<T>(string? key, out T? obj)
        where T : class
    {
        bool found = TryGetCache(key, out object? cached);
        obj = cached as T;
        return found;
    }

    public void CacheLocalizedPrefab(string key, LocalizedPrefab localizedPrefab) => _localizedPrefabCache[key] = localizedPrefab;

    public void RemoveCache(string key)
    {
        _memoryCache.Remove(key);
        // LanguageManager hears of it only if a localized prefab was held under the key.
        if (_localizedPrefabCache.Remove(key, out var localizedPrefab))
        {
            LanguageManager.RemoveLocalizedPrefab(localizedPrefab);
        }
    }

    public void ClearCache(string key)
    {
        World.Log.Info($"[Addressable] ClearAllCachedVersions {key}");
        // Bundles that are still in use keep their files.
        ContentDelivery.ClearDependencyCache(key);
    }

    public string GetDebugLog() =>
        $"[AddressableSystem]\nmMemoryCache count: {_memoryCache.Count}\nmLocalizedPrefabCache count: {_localizedPrefabCache.Count}\n";
}
