using System.Reflection;

namespace Kavora.Client;

/// <summary>The closed list: which members scripts may touch on an object that they hold.</summary>
internal sealed class ScriptAccess
{
    private readonly HashSet<Type> _types = [];

    public void Allow(Type type)
    {
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            _types.Add(Definition(at));
        }

        _types.UnionWith(type.GetInterfaces().Select(Definition));
    }

    public bool Allows(MemberInfo member) =>
        member.DeclaringType is { } type && (IsPlain(type) || _types.Contains(Definition(type)) || member.Name == nameof(ToString)) && !LosesValue(member);

    /// <summary>A function fits both kinds of listener; scripts get the kind that hears the notification's value.</summary>
    private static bool LosesValue(MemberInfo member) =>
        member.DeclaringType == typeof(NotificationCenter)
        && member is MethodInfo method && method.GetParameters().Any(one => one.ParameterType == typeof(Action));

    /// <summary>Data without any way out: numbers, texts, lists, messages.</summary>
    private static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type.IsArray || type == typeof(string) || type == typeof(decimal) || type == typeof(DateTime) || type == typeof(TimeSpan)
        || type.Namespace is "System.Collections" or "System.Collections.Generic" or "System.Numerics" or "Google.Protobuf" or "Google.Protobuf.Collections"
        || ScriptNamespace.IsMessage(type);

    private static Type Definition(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;
}
