namespace Kavora.Client;

public sealed partial class AddressableSystem
{
    /// <summary>Keeps a loaded asset until its owner key is released.</summary>
    public void TrackHandle(int key, AssetOperation handle)
    {
        if (!mAssetHandles.TryGetValue(key, out var handles))
        {
            mAssetHandles[key] = handles = [];
        }

        handles.Add(handle);
    }

    public void ReleaseHandle(int key)
    {
        if (key > 0 && mAssetHandles.Remove(key, out var handles))
        {
            handles.ForEach(handle => handle.Release());
        }
    }

    public void CancelLoading<T>(AssetOperation<T> handle) => handle.Release();

    public void DebugAssetHandles()
    {
        foreach (var (key, handles) in mAssetHandles)
        {
            handles.ForEach(handle => World.Log.Info($"{key}   {handle.DebugName}"));
        }
    }

    public void Cache(string key, object? obj)
    {
        if (obj is null)
        {
            RemoveCache(key);
        }
        else
        {
            mMemoryCache[key] = obj;
        }
    }

    public object? Cache(string key) => mMemoryCache.GetValueOrDefault(key);

    public bool CacheExist(string key) => mMemoryCache.ContainsKey(key);

    public bool TryGetCache(string? key, out object? obj)
    {
        obj = null;
        return !string.IsNullOrEmpty(key) && mMemoryCache.TryGetValue(key, out obj);
    }

    /// <summary>True for a cached key, even when its object is of another type and none comes back.</summary>
    public bool TryGetCache<T>(string? key, out T? obj)
        where T : class
    {
        bool found = TryGetCache(key, out object? cached);
        obj = cached as T;
        return found;
    }

    public void CacheLocalizedPrefab(string key, LocalizedPrefab localizedPrefab) => mLocalizedPrefabCache[key] = localizedPrefab;

    public void RemoveCache(string key)
    {
        mMemoryCache.Remove(key);
        if (mLocalizedPrefabCache.Remove(key, out var localizedPrefab))
        {
            LanguageManager.RemoveLocalizedPrefab(localizedPrefab);
        }
    }

    public void ClearCache(string key)
    {
        World.Log.Info($"[Addressable] ClearAllCachedVersions {key}");
        ContentDelivery.ClearDependencyCache(key);
    }

    public string GetDebugLog() =>
        $"[AddressableSystem]\nmMemoryCache count: {mMemoryCache.Count}\nmLocalizedPrefabCache count: {mLocalizedPrefabCache.Count}\n";
}
