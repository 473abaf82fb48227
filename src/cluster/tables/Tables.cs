using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>Reads the tables that servers and content share.</summary>
internal sealed class Tables(string dir)
{
    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase) },
    };

    /// <summary>One member of a table, if it is there; the rest is not looked at.</summary>
    public T? Read<T>(string name, string member)
        where T : class => Read<JsonElement>(name).TryGetProperty(member, out var part) ? part.Deserialize<T>(Options) : null;

    public T Read<T>(string name)
    {
        string file = Path.Combine(dir, name + ".json");
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), Options)
                ?? throw new JsonException("It is empty.");
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException($"Table {file} does not fit: {exception.Message}", exception);
        }
    }
}
