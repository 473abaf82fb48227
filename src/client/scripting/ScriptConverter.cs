/*
 * Turns what a script hands over into the type that the client asks for. TryConvert first goes
 * through its own table of pairs and leaves the rest to Jint's default converter. Lists and maps
 * are built item by item through Convert, so nested values follow the same rules. Script functions
 * go to env.Delegates, which keeps one delegate for a function and type.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Linq.Expressions;
using System.Numerics;
using Google.Protobuf;
using Google.Protobuf.Collections;
using Jint;
using Jint.Native;
using Jint.Native.Function;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>Values on their way from scripts to the types that the client wants.</summary>
internal sealed class ScriptConverter(Engine engine, ScriptEnv env) : DefaultTypeConverter(engine)
{
    /// <summary>
    /// Compared by exact generic definition: List&lt;int&gt; matches, IList&lt;int&gt; does not and
    /// goes to the base converter.
    /// </summary>
    private static readonly Type[] Lists = [typeof(List<>), typeof(RepeatedField<>)];
    private static readonly Type[] Maps = [typeof(IReadOnlyDictionary<,>), typeof(IDictionary<,>), typeof(Dictionary<,>), typeof(MapField<,>)];

    public override bool TryConvert(object? value, Type type, IFormatProvider formatProvider, [NotNullWhen(true)] out object? converted)
    {
        // A large value may be wanted by reference.
        type = type.IsByRef ? type.GetElementType()! : type;
        // The first arm that fits wins, and null means that none did. With Delegate as the wanted
        // type, the function's declared length picks the signature: (a, b) => ... becomes an
        // Action<object, object>. BigInteger casts throw on overflow. Vector3 to Vector2 drops Z,
        // and the way back sets Z to 0.
        converted = value switch
        {
            Func<JsValue, JsValue[], JsValue> { Target: TypeReference reference } when type == typeof(Type) => reference.ReferenceType,
            Func<JsValue, JsValue[], JsValue> { Target: Function function } when type.IsSubclassOf(typeof(MulticastDelegate)) && type != value.GetType() =>
                env.Delegates.ToDelegate(function, type),
            Func<JsValue, JsValue[], JsValue> { Target: Function function } when type == typeof(Delegate) =>
                env.Delegates.ToDelegate(function, Expression.GetActionType([.. Enumerable.Repeat(typeof(object), (int)function.Get("length").AsNumber())])),
            byte[] bytes when type == typeof(ByteString) => ByteString.CopyFrom(bytes),
            byte[] bytes when type == typeof(ArrayBuffer) => new ArrayBuffer(bytes),
            BigInteger number when type == typeof(long) => (long)number,
            BigInteger number when type == typeof(ulong) => (ulong)number,
            BigInteger number when type == typeof(decimal) => (decimal)number,
            string name when type.IsEnum => Enum.IsDefined(type, name) ? Enum.Parse(type, name) : null,
            Vector3 place when type == typeof(Vector2) => new Vector2(place.X, place.Y),
            Vector2 place when type == typeof(Vector3) => new Vector3(place, 0),
            object?[] items when IsOneOf(Lists, type) => ToList(items, type, formatProvider),
            IDictionary<string, object?> map when IsOneOf(Maps, type) && !type.IsInstanceOfType(map) => ToMap(map, type, formatProvider),
            _ => null,
        };
        // A null value and an undefined enum name also end up as null above, so the base decides
        // about them.
        return converted is not null || base.TryConvert(value, type, formatProvider, out converted);
    }

    public override object? Convert(object? value, Type type, IFormatProvider formatProvider) =>
        TryConvert(value, type, formatProvider, out object? converted) ? converted : base.Convert(value, type, formatProvider);

    private static bool IsOneOf(Type[] kinds, Type type) => type.IsGenericType && kinds.Contains(type.GetGenericTypeDefinition());

    /// <summary>
    /// The wanted type is created itself, so a RepeatedField stays one; both kinds in Lists can be
    /// filled through IList.
    /// </summary>
    private IList ToList(object?[] items, Type type, IFormatProvider formatProvider)
    {
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (object? item in items)
        {
            list.Add(Convert(item, type.GetGenericArguments()[0], formatProvider));
        }

        return list;
    }

    private IDictionary ToMap(IDictionary<string, object?> map, Type type, IFormatProvider formatProvider)
    {
        var types = type.GetGenericArguments();
        // An interface can't be created, so a Dictionary with the same key and value types stands
        // in for it.
        var result = (IDictionary)Activator.CreateInstance(type.IsInterface ? typeof(Dictionary<,>).MakeGenericType(types) : type)!;
        foreach (var (key, value) in map)
        {
            // Script keys are texts and get converted too: "7" becomes 7 for an int key. Add
            // throws if two keys convert to the same value, as "1" and "01" do.
            result.Add(Convert(key, types[0], formatProvider)!, Convert(value, types[1], formatProvider));
        }

        return result;
    }
}
