using System.Reflection;

namespace Kavora.Client;

/// <summary>
/// Which members scripts may touch on an object that they hold: all that the client's own classes show in public, and plain data. It goes by
/// what the object is, whatever type it was handed out as.
/// </summary>
internal static class ScriptAccess
{
    /// <summary>Ways out of the client: components and the script host show them to compiled code alone.</summary>
    private static readonly Type[] Closed = [typeof(World), typeof(IScriptEnv)];

    public static bool Allows(MemberInfo member) =>
        member.DeclaringType is { } type && (IsOurs(type) || IsPlain(type) || member.Name == nameof(ToString))
        && !IsForCompiledCode(member) && !IsReplaced(member);

    private static bool IsOurs(Type type) =>
        type.IsVisible && type.Namespace?.StartsWith(nameof(Kavora), StringComparison.Ordinal) == true
        && !Array.Exists(Closed, closed => closed.IsAssignableFrom(type));

    /// <summary>Of a notification's two kinds of listener scripts get the one that hears the value: a function fits both.</summary>
    private static bool IsForCompiledCode(MemberInfo member) =>
        member.DeclaringType == typeof(NotificationCenter) && member is MethodInfo method
        && Array.Exists(method.GetParameters(), one => one.ParameterType == typeof(Action));

    /// <summary>A constant of a general class for which a special one has a value of its own.</summary>
    private static bool IsReplaced(MemberInfo member) => member is FieldInfo { IsStatic: true } && member.DeclaringType
        != member.ReflectedType!.GetField(member.Name, BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)!.DeclaringType;

    /// <summary>Data without any way out: numbers, texts, lists, messages.</summary>
    private static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type.IsArray || type == typeof(Array) || type == typeof(string) || type == typeof(decimal)
        || type == typeof(DateTime) || type == typeof(TimeSpan)
        || type.Namespace is "System.Collections" or "System.Collections.Generic" or "System.Numerics" or "Google.Protobuf" or "Google.Protobuf.Collections"
        || ScriptNamespace.IsMessage(type);
}
