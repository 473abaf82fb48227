/*
 * Passes news about an asset key to the listeners registered under it. Each Invoke method wraps
 * its call in a lambda and hands it to Tell, which walks the listeners of that key and drops dead
 * entries on the way. Keys without listeners are passed over silently.
 */
namespace Kavora.Client;

public sealed partial class AddressableSystem
{
    public void AddListener(string? key, IListener? listener)
    {
        if (string.IsNullOrEmpty(key))
        {
            return;
        }

        if (!_listeners.TryGetValue(key, out var listeners))
        {
            _listeners[key] = listeners = [];
        }

        listeners.Add(listener);
    }

    public void RemoveListener(string? key, IListener? listener)
    {
        if (!string.IsNullOrEmpty(key) && _listeners.TryGetValue(key, out var listeners))
        {
            listeners.Remove(listener);
        }
    }

    public void RemoveListener(string? key)
    {
        if (!string.IsNullOrEmpty(key))
        {
            _listeners.Remove(key);
        }
    }

    public void InvokeProgress(string key, float progress) => Tell(key, listener => listener.OnProgress(key, progress));

    internal void InvokeCompleted(string key, object o) => Tell(key, listener => listener.OnAssetLoaded(key, o));

    internal void InvokeDownloadCompleted(string key) => Tell(key, listener => listener.OnDownloadCompleted(key));

    private void Tell(string key, Action<IListener> call)
    {
        if (!_listeners.TryGetValue(key, out var listeners))
        {
            return;
        }

        // Walks a copy, so a listener may add or remove others during its call. One that is added
        // meanwhile hears nothing until the next round.
        foreach (var listener in listeners.ToArray())
        {
            // Destroyed components need not sign off: the next message for their key removes them.
            if (listener is null or Component { Destroyed: true })
            {
                listeners.Remove(listener);
            }
            else
            {
                call(listener);
            }
        }
    }
}
