/*
 * Reads a source file as JSON and reports faults as a BakeException.
 */
using System.Text.Json;

namespace Kavora.Bake;

public static class JsonFile
{
    public static T Read<T>(Sources sources, string file)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(sources.Text(file), JsonSerializerOptions.Web) ?? throw new BakeException(file, "is empty");
        }
        catch (JsonException error)
        {
            // JsonException counts from zero, hence the + 1; the column counts bytes, not
            // characters.
            throw new BakeException(file, (int)(error.LineNumber ?? 0) + 1, (int)(error.BytePositionInLine ?? 0) + 1, error.Message);
        }
    }
}
