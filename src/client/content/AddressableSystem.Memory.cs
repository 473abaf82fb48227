namespace Kavora.Client;

public partial class AddressableSystem
{
    public void Cache(string key, object asset) => mMemoryCache[key] = asset;

    public bool CacheExist(string key) => mMemoryCache.ContainsKey(key);

    public void RemoveCache(string key) => mMemoryCache.Remove(key);

    /// <summary>Screens are built by code and hold nothing that must be given back.</summary>
    public void ReleaseHandle(int key)
    {
    }
}
