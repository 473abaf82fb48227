using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Kavora.Client;

/// <summary>JSON of the client's own classes. Anything unreadable is a <see cref="JsonException"/>.</summary>
public static class PlainJson
{
    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, IncludeFields = true };

    private static readonly JsonSerializerOptions Strict = new(Plain)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectNullableAnnotations = true,
    };

    private static readonly JsonDocumentOptions ByHand = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public static string Write(object? value) => JsonSerializer.Serialize(value, Plain);

    /// <summary>Missing members keep what a new object has, unknown ones are left out.</summary>
    public static T Read<T>(string json)
        where T : new() => JsonSerializer.Deserialize<T>(json.TrimStart('\uFEFF'), Plain) ?? throw new JsonException($"there is no {typeof(T).Name}");

    public static T Read<T>(byte[]? json)
        where T : new() => Read<T>(Encoding.UTF8.GetString(json ?? []));

    /// <summary>For what people write: an object with the named members changed, also in those inside it. An unknown name is a failure.</summary>
    public static T ReadOver<T>(T target, string json)
        where T : class
    {
        var whole = JsonSerializer.SerializeToNode(target, Strict)!.AsObject();
        Lay(JsonNode.Parse(json, documentOptions: ByHand) as JsonObject ?? throw new JsonException("an object is wanted"), whole);
        return whole.Deserialize<T>(Strict)!;
    }

    private static void Lay(JsonObject changes, JsonObject target)
    {
        foreach (var (name, value) in changes)
        {
            if (value is JsonObject inner && target[name] is JsonObject own)
            {
                Lay(inner, own);
            }
            else
            {
                target[name] = value?.DeepClone();
            }
        }
    }
}
