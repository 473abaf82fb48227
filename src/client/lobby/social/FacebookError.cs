using System.Text.Json;

namespace Kavora.Client;

/// <summary>Why Facebook refused, as its answer says it; absent parts are empty.</summary>
internal readonly record struct FacebookError(string Code, string SubCode, string Type)
{
    private bool IsOldToken => SubCode.Length == 0 && (Type == "OAuthException" || Code == "190");

    /// <summary>What is told to the log collector: "1" for a token that has run out, "2" for one that was taken back, or nothing.</summary>
    public string? ReasonOfLogin => SubCode.Length > 0 ? SubCode == "463" ? "1" : "2" : IsOldToken ? "1" : null;

    public string? ReasonOfQuery => SubCode switch
    {
        "460" or "467" => "2",
        "463" => "1",
        _ => IsOldToken ? "1" : null,
    };

    /// <summary>A new login may help.</summary>
    public bool AsksForLogin => SubCode is "458" or "460" or "463" or "467" || IsOldToken;

    public static FacebookError Of(JsonElement answer)
    {
        var error = answer.ValueKind == JsonValueKind.Object && answer.TryGetProperty("error", out var found) ? found : default;
        return new FacebookError(error.TextOf("code"), error.TextOf("error_subcode"), error.TextOf("type"));
    }
}
