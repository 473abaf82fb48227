using System.Reflection;

namespace Kavora.Client;

/// <summary>
/// Which members scripts may touch on an object that they hold: those of the offered classes, and of whatever these show in public.
/// </summary>
internal sealed class ScriptAccess
{
    /// <summary>Ways out of the client: components and the script host show them to compiled code alone.</summary>
    private static readonly Type[] Closed = [typeof(World), typeof(IScriptEnv)];

    private readonly HashSet<Type> _types = [];
    private readonly HashSet<MemberInfo> _met = [];

    public void Allow(Type type)
    {
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            _types.Add(Definition(at));
        }

        _types.UnionWith(type.GetInterfaces().Select(Definition));
    }

    public bool Allows(MemberInfo member)
    {
        if (member.DeclaringType is not { } type || LosesValue(member))
        {
            return false;
        }

        if (!_types.Contains(Definition(type)))
        {
            return IsPlain(type) || member.Name == nameof(ToString);
        }

        if (_met.Add(member))
        {
            foreach (var shown in ShownBy(member).Where(IsOurs))
            {
                Allow(shown);
            }
        }

        return true;
    }

    /// <summary>What a member holds, answers, or hands to a callback.</summary>
    private static IEnumerable<Type> ShownBy(MemberInfo member) => member switch
    {
        FieldInfo field => Parts(field.FieldType),
        PropertyInfo property => Parts(property.PropertyType),
        EventInfo happening => Parts(happening.EventHandlerType!),
        MethodInfo method => method.GetParameters().Select(one => one.ParameterType).Where(IsCallback).Append(method.ReturnType).SelectMany(Parts),
        _ => [],
    };

    private static IEnumerable<Type> Parts(Type type) =>
        type.HasElementType ? Parts(type.GetElementType()!)
        : IsCallback(type) && type.GetMethod("Invoke") is { } call ? call.GetParameters().Select(one => one.ParameterType).Append(call.ReturnType).SelectMany(Parts)
        : type.GenericTypeArguments.SelectMany(Parts).Append(type);

    private static bool IsCallback(Type type) => type.IsSubclassOf(typeof(Delegate));

    private static bool IsOurs(Type type) => type.Namespace?.StartsWith(nameof(Kavora), StringComparison.Ordinal) == true && !Closed.Contains(type);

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
