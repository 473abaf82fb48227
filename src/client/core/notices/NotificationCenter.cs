/*
 * Keeps two tables of listeners by name, one for plain callbacks and one for callbacks that take a
 * value, plus the value last announced under each name. Notify calls the listeners directly, in
 * the order in which they were added, and returns when the last one has run. The tables are static
 * and have no lock. A listener stays, and is kept alive, until it is removed with an equal
 * delegate.
 */
namespace Kavora.Client;

/// <summary>Announces named happenings, each with an optional value, to everybody who listens for the name.</summary>
public static class NotificationCenter
{
    public delegate void ActionObject(object? value);

    public const string SPIN_BTN_STATE_CHANGED = "SPIN_BTN_STATE_CHANGED";
    public const string EVENT_ACTIVE = "EVENT_ACTIVE";
    public const string EVENT_CLOSED = "EVENT_CLOSED";

    private static readonly Dictionary<string, List<Action>> ListenerVoid = [];
    private static readonly Dictionary<string, List<ActionObject>> ListenerObject = [];
    private static readonly Dictionary<string, object?> LastObjects = [];

    public static void AddListener(string name, Action listener) => Add(ListenerVoid, name, listener);

    public static void AddListener(string name, ActionObject listener) => Add(ListenerObject, name, listener);

    public static void RemoveListener(string name, Action listener) => ListenerVoid.GetValueOrDefault(name)?.Remove(listener);

    public static void RemoveListener(string name, ActionObject listener) => ListenerObject.GetValueOrDefault(name)?.Remove(listener);

    /// <summary>Tells all who listen for the name, those without an argument first. The value stays readable through <see cref="LastValue"/>.</summary>
    public static void Notify(string name, object? value = null)
    {
        if (ListenerVoid.TryGetValue(name, out var plain))
        {
            // Goes through a copy, because a listener may add or remove listeners while it runs;
            // one that is removed midway is still called in this round.
            foreach (var listener in plain.ToArray())
            {
                Guard(listener, static (call, _) => call(), value);
            }
        }

        if (ListenerObject.TryGetValue(name, out var withValue))
        {
            foreach (var listener in withValue.ToArray())
            {
                Guard(listener, static (call, value) => call(value), value);
            }
        }

        // Stored last, so a listener that asks LastValue during the round still gets the value of
        // the announcement before.
        LastObjects[name] = value;
    }

    public static object? LastValue(string name) => LastObjects.GetValueOrDefault(name);

    private static void Add<T>(Dictionary<string, List<T>> listeners, string name, T listener)
    {
        if (!listeners.TryGetValue(name, out var list))
        {
            listeners[name] = list = [];
        }

        // Duplicates are kept: a listener added twice is called twice, and each removal takes out
        // one entry.
        list.Add(listener);
    }

    private static void Guard<T>(T listener, Action<T, object?> call, object? value)
    {
        if (listener is null)
        {
            return;
        }

        // An exception ends here, so that one failing listener does not keep the others from being
        // told.
        try
        {
            call(listener, value);
        }
        catch (Exception error)
        {
            App.World.Log.Error(error.ToString());
        }
    }
}
