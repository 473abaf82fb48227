/*
 * Routes calls by key through two kinds of store. The int, float, string and JSON methods use
 * typed CallBackLists, where JSON shares the string lists; the general methods keep delegates in
 * CB_P, at the index that equals their argument count. What is registered in one store is not
 * reached through another, so an int callback from RegisterIntCallBack is not called by
 * DoCallBack. The stores are static and keep callbacks, with their targets, until they are
 * removed.
 */
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Kavora.Client;

/// <summary>Lets parts of the client call each other by name. Any object can be a key; its text counts.</summary>
public static class CallBackTool
{
    private static readonly CallBackLists<int> IntCB = new();
    private static readonly CallBackLists<float> FloatCB = new();
    private static readonly CallBackLists<string> StringCB = new();

    /// <summary>For each count of arguments: callback key, assign key, callback.</summary>
    private static readonly Dictionary<string, Dictionary<string, Delegate>>[] CB_P = [[], [], [], [], [], [], []];

    public static void RegisterIntCallBack(object callBackKey, Action<int> callBack) => IntCB.Register(callBackKey, callBack);

    public static void UnregisterIntCallBack(object callBackKey, Action<int> callBack) => IntCB.Unregister(callBackKey, callBack);

    public static void UnregisterIntCallBack(object callBackKey) => IntCB.Unregister(callBackKey);

    public static void DoIntCallBack(object callBackKey, int value) => IntCB.Do(callBackKey, value);

    public static void RegisterFloatCallBack(object callBackKey, Action<float> callBack) => FloatCB.Register(callBackKey, callBack);

    public static void UnregisterFloatCallBack(object callBackKey, Action<float> callBack) => FloatCB.Unregister(callBackKey, callBack);

    public static void UnregisterFloatCallBack(object callBackKey) => FloatCB.Unregister(callBackKey);

    public static void DoFloatCallBack(object callBackKey, float value) => FloatCB.Do(callBackKey, value);

    public static void RegisterStringCallBack(object callBackKey, Action<string> callBack) => StringCB.Register(callBackKey, callBack);

    public static void UnregisterStringCallBack(object callBackKey, Action<string> callBack) => StringCB.Unregister(callBackKey, callBack);

    public static void UnregisterStringCallBack(object callBackKey) => StringCB.Unregister(callBackKey);

    public static void DoStringCallBack(object callBackKey, string value) => StringCB.Do(callBackKey, value);

    public static void RegisterJsonCallBack(string callBackKey, Action<string> callBack) => RegisterStringCallBack(callBackKey, callBack);

    public static void UnregisterJsonCallBack(string callBackKey, Action<string> callBack) => UnregisterStringCallBack(callBackKey, callBack);

    public static void UnregisterJsonCallBack(string callBackKey) => UnregisterStringCallBack(callBackKey);

    public static void DoJsonCallBack(string callBackKey, string value) => DoStringCallBack(callBackKey, value);

    /// <summary>
    /// An argument typed as string takes the overload above and goes out unchanged as finished
    /// JSON; other values are serialized here.
    /// </summary>
    public static void DoJsonCallBack(string callBackKey, object value) =>
        DoStringCallBack(callBackKey, PlainJson.Write(value));

    /// <summary>Takes a callback of up to six arguments and gives back the key under which it can be removed. The first one of a key stays.</summary>
    public static string RegisterCallBack(object callBackKey, Delegate callback, string? assignKey = null)
    {
        // The computed key comes from target and method, so registering the same method of the
        // same object again finds its key taken.
        string own = string.IsNullOrEmpty(assignKey) ? KeyOf(callback) : assignKey;
        // The index runs from 0 to 6; a delegate with more arguments throws here.
        var table = CB_P[CountArguments(callback)];
        if (!table.TryGetValue(TextOf(callBackKey), out var callbacks))
        {
            table[TextOf(callBackKey)] = callbacks = [];
        }

        callbacks.TryAdd(own, callback);
        return own;
    }

    /// <summary>
    /// The callback is looked up by KeyOf, so one registered with an assign key has to be removed
    /// through that key. An unknown callBackKey passes silently; a known one without this callback
    /// is logged.
    /// </summary>
    public static void UnregisterCallBack(object callBackKey, Delegate? callback)
    {
        if (callback is null)
        {
            App.World.Log.Error("callback = null");
        }
        else if (CB_P[CountArguments(callback)].TryGetValue(TextOf(callBackKey), out var callbacks) && !callbacks.Remove(KeyOf(callback)))
        {
            App.World.Log.Error("無法移除，Callback不要用匿名涵式");
        }
    }

    /// <summary>
    /// Goes through the argument counts from 0 upwards and stops at the first removal; the same key
    /// under a higher count stays.
    /// </summary>
    public static void UnregisterCallBack(object callBackKey, string key)
    {
        foreach (var table in CB_P)
        {
            if (table.TryGetValue(TextOf(callBackKey), out var callbacks) && callbacks.Remove(key))
            {
                return;
            }
        }
    }

    public static void UnregisterCallBack(object callBackKey)
    {
        foreach (var table in CB_P)
        {
            if (table.TryGetValue(TextOf(callBackKey), out var callbacks))
            {
                // Emptied, not dropped from the outer table, so a DoCallBack that is running on it
                // notices the changed count.
                callbacks.Clear();
            }
        }
    }

    /// <summary>Calls what was registered for as many arguments. The first failure ends the call and is logged.</summary>
    public static void DoCallBack(object callBackKey, params object?[] values)
    {
        // The number of values picks the table: two values reach only callbacks of two arguments.
        // More than six throw here, outside the try, and the exception reaches the caller.
        if (!CB_P[values.Length].TryGetValue(TextOf(callBackKey), out var callbacks))
        {
            return;
        }

        // The measure for changes made by the callbacks: with 3 registered for two arguments, one
        // that removes itself leaves 2, and the call ends there.
        int count = callbacks.Count;
        try
        {
            foreach (var callback in callbacks.Values.ToArray())
            {
                Call(callback, values);

                // Only callbacks of one argument may change the list that they stand in.
                if (values.Length != 1 && callbacks.Count != count)
                {
                    throw new InvalidOperationException($"the callbacks of '{callBackKey}' changed while they were called");
                }
            }
        }
        catch (Exception error)
        {
            // DynamicInvoke wraps what a callback throws; ToString writes the inner exception as
            // well.
            App.World.Log.Error(error.ToString());
        }
    }

    /// <summary>
    /// Invariant culture gives a number the same text under any regional setting. An enum member
    /// and a string of its name are one key, and null counts as empty text.
    /// </summary>
    internal static string TextOf(object key) => Convert.ToString(key, CultureInfo.InvariantCulture) ?? "";

    private static void Call(Delegate callback, object?[] values)
    {
        // Taken from the end, because a delegate bound to the first argument of a static method,
        // such as an extension method, has one more parameter in its method than callers pass.
        var wanted = callback.Method.GetParameters()[^values.Length..];
        for (int i = 0; i < values.Length; i++)
        {
            // Stricter than reflection, which would widen an int to a float: that pair is refused
            // here. Null is passed on unchecked.
            if (values[i] is { } value && !wanted[i].ParameterType.IsInstanceOfType(value))
            {
                throw new InvalidCastException($"{value.GetType().Name} was given where {wanted[i].ParameterType.Name} is wanted");
            }
        }

        callback.DynamicInvoke(values);
    }

    /// <summary>
    /// Asks the delegate type and not the method, so a bound first argument is not counted; an
    /// Action&lt;int, string&gt; gives 2.
    /// </summary>
    private static int CountArguments(Delegate callback) => callback.GetType().GetMethod("Invoke")!.GetParameters().Length;

    // The runtime's own hash of a delegate leaves out its method.
    private static string KeyOf(Delegate callback) =>
        HashCode.Combine(RuntimeHelpers.GetHashCode(callback.Target), callback.Method).ToString(CultureInfo.InvariantCulture);
}
