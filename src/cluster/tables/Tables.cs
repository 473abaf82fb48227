using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>Reads the tables that servers and content share.</summary>
internal sealed class Tables
{
    static readonly JsonSerializerOptions s_options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase) },
    };

    readonly string m_dir;

    public Tables(string dir)
    {
        m_dir = dir;
    }

    public T Read<T>(string name)
    {
        var file = Path.Combine(m_dir, name + ".json");
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), s_options)
                ?? throw new JsonException("It is empty.");
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException($"Table {file} does not fit: {exception.Message}", exception);
        }
    }
}
