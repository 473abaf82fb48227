using System.Reflection;
using Jint.Runtime.Interop;
using Kavora.Client;
using Kavora.Games;
using Kavora.Host;
using Kavora.Tests.Client;

namespace Kavora.Tests.Games;

/// <summary>What scripts see they must be able to call: a parameter that no script can make is a hole in their interface.</summary>
[Collection("client")]
public sealed class ScriptParameterTests
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>Scripts do not draw, a label's Text takes their words, and no tip has a manager.</summary>
    private static readonly Type[] OfCompiledCode = [typeof(Pen), typeof(ReadOnlySpan<char>), typeof(BaseTipUIManager)];

    /// <summary>What opens files or other addresses is for compiled code alone.</summary>
    private static readonly Type[] WaysOut = [typeof(Http), typeof(Device), typeof(KeyStore), typeof(BundleStore), typeof(Platform)];

    /// <summary>What there is of our own in public.</summary>
    private static readonly Type[] Made =
        [.. new[] { typeof(Component), typeof(HotfixManager), typeof(GamesModule) }.SelectMany(one => one.Assembly.GetExportedTypes()).Where(IsOurs)];

    private readonly HashSet<Type> _named = [];

    /// <summary>
    /// What a script can come to hold: it finds components in the scenes, makes things, and is given others. Whatever is given as one kind may be
    /// any of that kind.
    /// </summary>
    private readonly HashSet<Type> _held = [];
    private readonly Dictionary<Type, bool> _known = [];

    [Fact]
    public void Scripts_can_make_every_parameter_of_what_they_see()
    {
        using var run = new ClientRun();
        new GamesModule().Register(run.World);
        HotfixManager.Init();
        var scripts = HotfixManager.JsEnv!;
        string[] names = scripts.Eval<string[]>("Object.getOwnPropertyNames(globalThis).filter(name => typeof globalThis[name] === 'function')");
        _named.UnionWith(names.Select(name => scripts.Eval<object>(name)).OfType<Delegate>().Select(made => made.Target).OfType<TypeReference>()
            .Select(reference => reference.ReferenceType));
        Assert.NotEmpty(_named);
        using var language = new Jint.Engine();
        Assert.DoesNotContain(_named, type => language.Evaluate($"typeof {type.Name}").ToString() != "undefined");

        foreach (var type in _named.Where(type => type.IsSubclassOf(typeof(Component)) || type.IsValueType))
        {
            Hold(type);
        }

        int before;
        do
        {
            before = _held.Count;
            _known.Clear();
            foreach (var shown in MembersOf(_held).Where(member => Needs(member).All(CanMake)).SelectMany(ShownBy).ToArray())
            {
                Hold(shown);
            }
        }
        while (_held.Count > before);

        Assert.Empty(_held.Intersect(WaysOut));

        var holes = MembersOf(_held.Union(_named)).SelectMany(Needs, (member, type) => (member, type))
            .Where(need => !CanMake(need.type) && !OfCompiledCode.Contains(need.type))
            .Select(need => $"{need.member.DeclaringType!.Name}.{need.member.Name}({need.type})").Order();
        Assert.True(!holes.Any(), string.Join('\n', holes));
    }

    /// <summary>What can be called on objects of these types, and by the names of classes. A record's parts are its properties.</summary>
    private IEnumerable<MemberInfo> MembersOf(IEnumerable<Type> types) =>
        types.Where(IsOurs).SelectMany(type => type.GetMembers(Own).Where(member => !NeedsName(member) && member.Name != "Deconstruct"))
            .Concat(_named.Where(IsOurs).SelectMany(type => type.GetMembers(Own).Where(NeedsName)));

    private static bool NeedsName(MemberInfo member) => member is ConstructorInfo or MethodBase { IsStatic: true } or FieldInfo { IsStatic: true };

    private static bool IsOurs(Type type) =>
        type.Namespace?.StartsWith("Kavora", StringComparison.Ordinal) == true && type != typeof(World) && type != typeof(IScriptEnv);

    private static IEnumerable<Type> Needs(MemberInfo member) => member is MethodBase method
        ? method.GetParameters().Where(one => !one.IsOptional && !one.IsOut).Select(one => one.ParameterType) : [];

    /// <summary>A property shows by its methods.</summary>
    private static IEnumerable<Type> ShownBy(MemberInfo member) => member switch
    {
        ConstructorInfo made => [made.DeclaringType!],
        FieldInfo field => [field.FieldType],
        MethodInfo method => method.GetParameters().Where(one => one.IsOut || IsCallback(one.ParameterType)).Select(one => one.ParameterType)
            .Append(method.ReturnType),
        _ => [],
    };

    private static bool IsCallback(Type type) => type.IsSubclassOf(typeof(Delegate));

    private void Hold(Type type)
    {
        if (type.HasElementType)
        {
            Hold(type.GetElementType()!);
        }
        else if (_held.Add(type))
        {
            Array.ForEach(type.GenericTypeArguments, Hold);
            Array.ForEach(Array.FindAll(Made, made => IsOurs(type) && type.IsAssignableFrom(made)), Hold);
            if (IsCallback(type) && type.GetMethod("Invoke") is { } call)
            {
                Array.ForEach([.. call.GetParameters().Select(one => one.ParameterType), call.ReturnType], Hold);
            }
            else if (type.BaseType is { } parent)
            {
                Hold(parent);
            }
        }
    }

    private bool CanMake(Type type) => _known.TryGetValue(type, out bool known) ? known : _known[type] =
        type.HasElementType ? CanMake(type.GetElementType()!)
        : type.IsGenericParameter || type.IsPrimitive || type.IsEnum || IsCallback(type)
        || type == typeof(string) || type == typeof(decimal) || type == typeof(Type) || type == typeof(ArrayBuffer)
        || type.Namespace is "System.Numerics" or "Google.Protobuf" || type.Namespace!.StartsWith("Pb.", StringComparison.Ordinal)
        || (type.GenericTypeArguments is { Length: 1 or 2 } parts && IsCollection(type, parts) && parts.All(CanMake))
        || _held.Any(held => type.ContainsGenericParameters ? held.Name == type.Name : type.IsAssignableFrom(held));

    /// <summary>Arrays and plain objects of scripts become these.</summary>
    private static bool IsCollection(Type type, Type[] parts) =>
        type.Namespace == "Google.Protobuf.Collections" || type.Name == "Nullable`1"
        || type.IsAssignableFrom((parts.Length == 1 ? typeof(List<>) : typeof(Dictionary<,>)).MakeGenericType(parts));
}
