/*
 * Turns objects into JSON text and back by reflection over their public instance members. Write
 * walks a value depth first, Read builds new objects from a parsed document, and ReadOver changes
 * an object that already exists. Reading goes by the declared type of each member, writing by the
 * type the value really has. Only plain values and the numbers of enums go to the framework's
 * serializer; lists and objects are taken apart here. Nothing is kept between calls.
 */
using System.Collections;
using System.Reflection;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>
/// JSON of the client's own classes, member by member. The framework's serializer remembers every type it has seen, and would hold
/// a run that was given up.
/// </summary>
public static class PlainJson
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public;

    private static readonly JsonWriterOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Write(object? value)
    {
        using var stream = new MemoryStream();
        // The writer holds back what it has written until it is disposed, so this block must end
        // before the stream is read.
        using (var json = new Utf8JsonWriter(stream, Readable))
        {
            Write(json, value);
        }

        return Encoding.UTF8.GetString(stream.ToArray());
    }

    /// <summary>Missing members keep what a new object has, unknown ones are left out. Anything unreadable is a <see cref="JsonException"/>.</summary>
    public static T Read<T>(string json)
        where T : new()
    {
        // The parser takes a leading byte order mark for a broken value, so it is cut off first.
        using var document = JsonDocument.Parse(json.TrimStart('\uFEFF'));
        // The text null ends in the exception for a class only; for a struct Read gives its
        // default value.
        return (T)(Read(document.RootElement, typeof(T)) ?? throw new JsonException($"there is no {typeof(T).Name}"));
    }

    /// <summary>
    /// Null counts as no bytes, which the parser refuses like other unreadable text.
    /// </summary>
    public static T Read<T>(byte[]? json)
        where T : new() => Read<T>(Encoding.UTF8.GetString(json ?? []));

    /// <summary>For what people write: changes the named members of an object and of those inside it. An unknown name is a failure.</summary>
    public static T ReadOver<T>(T target, string json)
        where T : class
    {
        using var document = JsonDocument.Parse(json, new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        return (T)ReadOver(target, document.RootElement);
    }

    /// <summary>
    /// Members are set one by one in the order of the text, so a failure halfway leaves the earlier
    /// ones changed.
    /// </summary>
    private static object ReadOver(object target, JsonElement json)
    {
        // Only properties with a setter count here, and their names must match in case; fields,
        // which Read does fill, are unknown names.
        var known = target.GetType().GetProperties(Members).Where(property => property.CanWrite).ToList();
        foreach (var member in Expect(json, JsonValueKind.Object).EnumerateObject())
        {
            var property = known.Find(property => property.Name == member.Name)
                ?? throw new JsonException($"{member.Name} is not known; there are {string.Join(' ', known.Select(property => property.Name))}");
            try
            {
                // An object is merged into what the property holds: {"A":{"B":1}} changes B and
                // keeps the rest of A. Plain values and lists are replaced whole. The merged
                // object is set again because a struct comes out of GetValue as a boxed copy.
                property.SetValue(target, member.Value.ValueKind == JsonValueKind.Object && !IsPlain(property.PropertyType) && !IsList(property.PropertyType)
                    ? ReadOver(property.GetValue(target) ?? New(property.PropertyType), member.Value)
                    : Read(member.Value, property.PropertyType) ?? Nothing(property));
            }
            catch (JsonException error)
            {
                // Each level puts its own name in front, so a failure at B inside A reads "A: B:
                // ...".
                throw new JsonException($"{member.Name}: {error.Message}", error);
            }
        }

        return target;
    }

    /// <summary>
    /// Goes by the nullable annotation of the property, which the runtime itself does not enforce.
    /// A null for an int does not get here, since Read has already made it 0.
    /// </summary>
    private static object? Nothing(PropertyInfo property) =>
        new NullabilityInfoContext().Create(property).WriteState == NullabilityState.Nullable ? null : throw new JsonException("it cannot be null");

    /// <summary>A record that is made of texts starts with empty ones.</summary>
    private static object New(Type type) => type.IsValueType || type.GetConstructor([]) is not null
        ? Activator.CreateInstance(type)!
        : Activator.CreateInstance(type, [.. type.GetConstructors()[0].GetParameters().Select(part => part.ParameterType == typeof(string) ? "" : null)])!;

    /// <summary>
    /// Arrays and List&lt;T&gt; are IList; interfaces such as IReadOnlyList&lt;T&gt; come in by the
    /// second half. A string can be enumerated too, but it is no interface and so no list.
    /// </summary>
    private static bool IsList(Type type) => type.IsAssignableTo(typeof(IList)) || type.IsInterface && type.IsAssignableTo(typeof(IEnumerable));

    private static void Write(Utf8JsonWriter json, object? value)
    {
        // The order of the cases matters: a string is also enumerable and would come out as an
        // array of letters, and a dictionary as an array of pairs.
        switch (value)
        {
            case null:
                json.WriteNullValue();
                break;
            case Enum number:
                // Read takes the number back as an int, so a larger one can be written but not
                // read.
                json.WriteNumberValue(Convert.ToInt64(number, null));
                break;
            case var plain when IsPlain(plain.GetType()):
                JsonSerializer.Serialize(json, plain, plain.GetType());
                break;
            case IDictionary map:
                json.WriteStartObject();
                foreach (DictionaryEntry entry in map)
                {
                    // The invariant culture keeps a key such as 1.5 the same on every device. An
                    // enum key is written by its name, unlike an enum value.
                    json.WritePropertyName(Convert.ToString(entry.Key, System.Globalization.CultureInfo.InvariantCulture)!);
                    Write(json, entry.Value);
                }

                json.WriteEndObject();
                break;
            case IEnumerable items:
                json.WriteStartArray();
                foreach (object? item in items)
                {
                    Write(json, item);
                }

                json.WriteEndArray();
                break;
            default:
                WriteMembers(json, value);
                break;
        }
    }

    /// <summary>
    /// Properties without a setter are written as well, though Read passes over them. An indexer is
    /// left out because it has no value without an argument. The value must not lead back to
    /// itself, as each reference is followed to its end.
    /// </summary>
    private static void WriteMembers(Utf8JsonWriter json, object value)
    {
        json.WriteStartObject();
        foreach (var property in value.GetType().GetProperties(Members).Where(property => property.CanRead && property.GetIndexParameters().Length == 0))
        {
            json.WritePropertyName(property.Name);
            Write(json, property.GetValue(value));
        }

        foreach (var field in value.GetType().GetFields(Members))
        {
            json.WritePropertyName(field.Name);
            Write(json, field.GetValue(value));
        }

        json.WriteEndObject();
    }

    private static object? Read(JsonElement json, Type type)
    {
        if (json.ValueKind == JsonValueKind.Null)
        {
            // A value type cannot hold null and gets its default: 0 for an int, false for a bool.
            return type.IsValueType ? Activator.CreateInstance(type) : null;
        }

        if (IsPlain(type))
        {
            return json.Deserialize(type);
        }

        if (type.IsEnum)
        {
            // ToObject does not check that the enum has a name for the number, so an unknown one
            // is kept as it is.
            return Enum.ToObject(type, json.Deserialize<int>());
        }

        if (IsList(type))
        {
            return ReadList(json, type);
        }

        object made = New(type);
        foreach (var member in Expect(json, JsonValueKind.Object).EnumerateObject())
        {
            // Names must match in case, and a field is tried before a property. When a name stands
            // twice, the later value wins.
            if (type.GetField(member.Name, Members) is { } field)
            {
                field.SetValue(made, Read(member.Value, field.FieldType));
            }
            else if (type.GetProperty(member.Name, Members) is { CanWrite: true } property)
            {
                property.SetValue(made, Read(member.Value, property.PropertyType));
            }
        }

        return made;
    }

    private static IList ReadList(JsonElement json, Type type)
    {
        // The element type of an array, or else the first type argument: string for List<string>.
        // A list class that is not generic itself has neither.
        var itemType = type.GetElementType() ?? type.GetGenericArguments()[0];
        object?[] items = [.. Expect(json, JsonValueKind.Array).EnumerateArray().Select(item => Read(item, itemType))];
        // An interface cannot be created, so an array stands in for it. Items are read beforehand
        // because an array needs its length at once.
        bool isArray = type.IsArray || type.IsInterface;
        var list = isArray ? Array.CreateInstance(itemType, items.Length) : (IList)Activator.CreateInstance(type)!;
        for (int i = 0; i < items.Length; i++)
        {
            if (isArray)
            {
                // An array refuses Add because its size is fixed, so its places are filled by
                // index.
                list[i] = items[i];
            }
            else
            {
                list.Add(items[i]);
            }
        }

        return list;
    }

    /// <summary>
    /// Hands the element through so that calls can be chained. Without it, the wrong kind would end
    /// in an InvalidOperationException, which callers who catch JsonException would miss.
    /// </summary>
    private static JsonElement Expect(JsonElement json, JsonValueKind kind) =>
        json.ValueKind == kind ? json : throw new JsonException($"{kind} is wanted where {json.ValueKind} stands");

    /// <summary>Types of the framework, which may be remembered.</summary>
    private static bool IsPlain(Type type) => type.IsPrimitive || type == typeof(string) || type == typeof(decimal) || type == typeof(DateTime);
}
