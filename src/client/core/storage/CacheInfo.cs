/*
 * Pairs a fixed object with the reference count that ObjectCache raises and lowers.
 */
namespace Kavora.Client;

public sealed class CacheInfo(object? cachedObject)
{
    public object? CachedObject { get; } = cachedObject;

    public int RefCount { get; set; } = 1;
}
