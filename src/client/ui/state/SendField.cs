/*
 * Turns a configured method name into calls by reflection. Exe builds the arguments from SendType,
 * then Send looks on each component of SendTarget for a method whose name and parameter types fit.
 * Enable starts as false, so nothing is sent until it is set.
 */
using System.Reflection;

namespace Kavora.Client;

/// <summary>Calls a method by name on every component of an object that has it.</summary>
public sealed class SendField
{
    public enum SendValueType
    {
        Nothing = 0,
        SelfGameObj = 1,
        SelfGameObjName = 2,
        AssignString = 3,
    }

    public SendField()
    {
    }

    public SendField(Node sendTarget, SendValueType sendType = SendValueType.SelfGameObjName, string sendMethodName = "")
    {
        SendTarget = sendTarget;
        SendType = sendType;
        SendMethodName = sendMethodName;
    }

    public bool Enable { get; set; }

    public Node? SendTarget { get; set; }

    public string? SendMethodName { get; set; }

    public SendValueType SendType { get; set; } = SendValueType.SelfGameObjName;

    public string? AssignString { get; set; }

    public void Exe(Component caller, object?[] values)
    {
        if (!Enable || string.IsNullOrEmpty(SendMethodName) || !SendTarget.Exists())
        {
            return;
        }

        // The choice also decides which overload is found: Nothing looks for a method without
        // parameters, SelfGameObjName for one that takes a string.
        object?[] arguments = SendType switch
        {
            SendValueType.SelfGameObj => [caller.Node],
            SendValueType.SelfGameObjName => [caller.Node.Name],
            SendValueType.AssignString => [AssignString],
            _ => [],
        };

        // The copy lets a receiver add or remove components without disturbing the loop.
        foreach (var component in SendTarget.Components.ToArray())
        {
            Send(component, SendMethodName, arguments);
        }
    }

    /// <summary>
    /// Enable and SendType keep their values, but without a target Exe returns early.
    /// </summary>
    public void Clear() => (AssignString, SendTarget, SendMethodName) = (null, null, null);

    private static void Send(Component to, string name, object?[] arguments)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // A null AssignString has no runtime type, so string stands in and the lookup still finds
        // a method that takes one.
        var types = Array.ConvertAll(arguments, static argument => argument?.GetType() ?? typeof(string));
        try
        {
            // GetMethod gives null where nothing fits, and that component is passed over without a
            // log entry.
            to.GetType().GetMethod(name, Any, types)?.Invoke(to, arguments);
        }
        catch (Exception error) when (error is TargetInvocationException or AmbiguousMatchException)
        {
            // A receiver that fails must not stop the others.
            to.World.Log.Warning($"{name} failed: {error.InnerException?.Message ?? error.Message}", to);
        }
    }
}
