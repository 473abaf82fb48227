using System.Reflection;

namespace Kavora.Client;

/// <summary>
/// Which members scripts may touch on an object that they hold: those of the offered classes, and of whatever these show in public. The
/// answer never depends on what was asked before.
/// </summary>
internal sealed class ScriptAccess
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>Ways out of the client: components and the script host show them to compiled code alone.</summary>
    private static readonly Type[] Closed = [typeof(World), typeof(IScriptEnv)];

    private readonly HashSet<Type> _offered = [];

    /// <summary>The offered classes with all that can be reached from them; made when a script first leaves their circle.</summary>
    private HashSet<Type>? _shown;

    public void Allow(Type type)
    {
        _offered.UnionWith(Lineage(type));
        _shown = null;
    }

    public bool Allows(MemberInfo member) =>
        member.DeclaringType is { } type && !IsForCompiledCode(member) && !IsReplaced(member)
        && (Knows(Definition(type)) || IsPlain(type) || member.Name == nameof(ToString));

    private bool Knows(Type type) => _offered.Contains(type) || (IsOurs(type) && (_shown ??= Reach(_offered)).Contains(type));

    private static HashSet<Type> Reach(IEnumerable<Type> offered)
    {
        HashSet<Type> reached = [.. offered];
        var next = new Queue<Type>(reached);
        while (next.TryDequeue(out var type))
        {
            foreach (var shown in type.GetMembers(Own).SelectMany(ShownBy).Where(IsOurs).SelectMany(Lineage).Where(reached.Add))
            {
                next.Enqueue(shown);
            }
        }

        return reached;
    }

    private static IEnumerable<Type> Lineage(Type type)
    {
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            yield return Definition(at);
        }

        foreach (var contract in type.GetInterfaces())
        {
            yield return Definition(contract);
        }
    }

    /// <summary>What a member holds, answers, or hands to a callback.</summary>
    private static IEnumerable<Type> ShownBy(MemberInfo member) => member switch
    {
        FieldInfo field => Parts(field.FieldType),
        PropertyInfo property => Parts(property.PropertyType),
        EventInfo happening => Parts(happening.EventHandlerType!),
        MethodInfo method => method.GetParameters().Where(one => one.IsOut || IsCallback(one.ParameterType)).Select(one => one.ParameterType)
            .Append(method.ReturnType).SelectMany(Parts),
        _ => [],
    };

    private static IEnumerable<Type> Parts(Type type) =>
        type.HasElementType ? Parts(type.GetElementType()!)
        : IsCallback(type) && type.GetMethod("Invoke") is { } call ? call.GetParameters().Select(one => one.ParameterType).Append(call.ReturnType).SelectMany(Parts)
        : type.GenericTypeArguments.SelectMany(Parts).Append(type);

    private static bool IsCallback(Type type) => type.IsSubclassOf(typeof(Delegate));

    private static bool IsOurs(Type type) => type.Namespace?.StartsWith(nameof(Kavora), StringComparison.Ordinal) == true && !Closed.Contains(type);

    /// <summary>
    /// Scripts get an offered class's method that hands something out in a form of its own, and of a notification's two kinds of listener
    /// the one that hears the value: a function fits both.
    /// </summary>
    private bool IsForCompiledCode(MemberInfo member) => member is MethodInfo method && method.GetParameters().Any(one =>
        (one.IsOut && _offered.Contains(Definition(method.DeclaringType!))) || (one.ParameterType == typeof(Action) && method.DeclaringType == typeof(NotificationCenter)));

    /// <summary>A constant of a general class for which a special one has a value of its own.</summary>
    private static bool IsReplaced(MemberInfo member) => member is FieldInfo { IsStatic: true } && member.DeclaringType
        != member.ReflectedType!.GetField(member.Name, BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)!.DeclaringType;

    /// <summary>Data without any way out: numbers, texts, lists, messages.</summary>
    private static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type.IsArray || type == typeof(Array) || type == typeof(string) || type == typeof(decimal)
        || type == typeof(DateTime) || type == typeof(TimeSpan)
        || type.Namespace is "System.Collections" or "System.Collections.Generic" or "System.Numerics" or "Google.Protobuf" or "Google.Protobuf.Collections"
        || ScriptNamespace.IsMessage(type);

    private static Type Definition(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;
}
