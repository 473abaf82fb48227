/*
 * Keeps a list of callbacks for each key and calls them with one value. Keys are compared by
 * CallBackTool.TextOf, so the number 5 and the text "5" share a list.
 */
namespace Kavora.Client;

/// <summary>Callbacks of one argument by key, in order of registration, each once a key.</summary>
internal sealed class CallBackLists<T>
{
    private readonly Dictionary<string, List<Action<T>>> _lists = [];

    public void Register(object key, Action<T> callBack)
    {
        string name = CallBackTool.TextOf(key);
        if (!_lists.TryGetValue(name, out var list))
        {
            _lists[name] = list = [];
        }

        if (!list.Contains(callBack))
        {
            list.Add(callBack);
        }
    }

    public void Unregister(object key, Action<T> callBack)
    {
        if (_lists.TryGetValue(CallBackTool.TextOf(key), out var list))
        {
            list.Remove(callBack);
        }
    }

    public void Unregister(object key) => _lists.Remove(CallBackTool.TextOf(key));

    public void Clear() => _lists.Clear();

    /// <summary>
    /// An exception from a callback reaches the caller, and the callbacks after it are not called.
    /// </summary>
    public void Do(object key, T value)
    {
        if (_lists.TryGetValue(CallBackTool.TextOf(key), out var list))
        {
            // The copy lets a callback register or remove others meanwhile; one removed midway is
            // still called this time.
            foreach (var callBack in list.ToArray())
            {
                callBack(value);
            }
        }
    }
}
