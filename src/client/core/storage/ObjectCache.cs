/*
 * Shares objects by key and counts their users in CacheInfo. Every AddCache needs one matching
 * RemoveCache: two adds and two removes take the count through 1, 2, 1 and 0, where the entry
 * goes. Dropping an entry only forgets the object and does not dispose it. The dictionary has no
 * lock, so calls must not overlap on several threads.
 */
namespace Kavora.Client;

/// <summary>Objects that scripts share under a key; the last one to remove a key drops its object.</summary>
public static class ObjectCache
{
    private static readonly Dictionary<string, CacheInfo> CacheInfoList = [];

    public static void AddCache(string key, object? cache)
    {
        if (CacheInfoList.TryGetValue(key, out var info))
        {
            // The object stored first stays; the one passed now is ignored.
            info.RefCount++;
        }
        else
        {
            CacheInfoList[key] = new CacheInfo(cache);
        }
    }

    public static void RemoveCache(string key)
    {
        if (!CacheInfoList.TryGetValue(key, out var info))
        {
            App.World.Log.Error($"[ObjectCache] Cannot remove cache, cache not found! key: {key}");
            return;
        }

        if (info.RefCount <= 0)
        {
            App.World.Log.Error($"[ObjectCache] Trying to remove a cache with zero ref count! key: {key}");
        }

        if (--info.RefCount <= 0)
        {
            CacheInfoList.Remove(key);
        }
    }

    public static bool ContainCache(string key) => CacheInfoList.ContainsKey(key);

    public static object? GetCache(string key)
    {
        if (CacheInfoList.TryGetValue(key, out var info))
        {
            return info.CachedObject;
        }

        // A stored null also returns null but without this error, so ask ContainCache first where
        // a key may be missing.
        App.World.Log.Error($"[ObjectCache] Cannot get cache, cache not found! key: {key}");
        return null;
    }
}
