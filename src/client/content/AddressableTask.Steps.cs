/*
 * Delivers the screen template of a key two frames after Immediately is called. OnComplete and
 * MemoryCache only record settings and return the task for chaining; the delayed step reads them
 * when it runs.
 */
namespace Kavora.Client;

public partial class AddressableTask<T>
{
    private const int FramesToLoad = 2;

    private Action<T>? _onComplete;
    private bool _keepsInMemory;

    public int AssetHandleKey { get; set; }

    public AddressableTask<T> OnComplete(Action<T> callback)
    {
        _onComplete += callback;
        return this;
    }

    public AddressableTask<T> MemoryCache(bool cache)
    {
        _keepsInMemory = cache;
        return this;
    }

    /// <summary>The screen of the key, on a later frame.</summary>
    public void Immediately() => mAddressable.World.Outside.After(FramesToLoad, () =>
    {
        if (mAddressable.World.Scenes.Template(Key) is not T asset)
        {
            throw new InvalidCastException($"'{Key}' is no {typeof(T).Name}");
        }

        // Cached before the callbacks run, so that they already find the key in memory.
        if (_keepsInMemory)
        {
            mAddressable.Cache(Key, asset);
        }

        _onComplete?.Invoke(asset);
    });
}
