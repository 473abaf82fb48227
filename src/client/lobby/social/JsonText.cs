using System.Text.Json;

namespace Kavora.Client;

internal static class JsonText
{
    /// <summary>None for a text that is no JSON object.</summary>
    public static JsonElement? ReadObject(string? text)
    {
        try
        {
            using var document = JsonDocument.Parse(text ?? "");
            return document.RootElement.ValueKind == JsonValueKind.Object ? document.RootElement.Clone() : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>A member as text, empty when absent.</summary>
    public static string TextOf(this JsonElement on, string member) =>
        on.ValueKind == JsonValueKind.Object && on.TryGetProperty(member, out var value) ? value.ToString() : "";
}
