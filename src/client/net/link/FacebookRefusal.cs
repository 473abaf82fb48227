namespace Kavora.Client;

/// <summary>Reads why a Facebook identity was refused out of the gateway's text.</summary>
internal static class FacebookRefusal
{
    private const uint ActionFacebookError = 18;

    public static void Report(string message)
    {
        int code = message.IndexOf("code", StringComparison.Ordinal);
        int subCode = message.IndexOf("error_subcode", StringComparison.Ordinal);
        int title = message.IndexOf("error_user_title", StringComparison.Ordinal);

        // Each number stands between its key's closing quote and colon and the next key's comma and opening quote.
        string errorCode = Between(message, code, code + 6, subCode - 2);
        string errorSubCode = Between(message, subCode, subCode + 15, title - 2);
        App.World.Log.Error($"Login Facebook Fail, error_code = {errorCode} , error_subcode = {errorSubCode} , Message = {message}");
        string? reason = errorSubCode switch { "460" or "467" => "2", "463" => "1", _ => null };
        if (reason is not null)
        {
            ActionRecordCenter.SendRecord((uint)Ts.EnumClientActionRecordClassType.ClassLogin, ActionFacebookError, reason, "", "", false, 1);
        }
    }

    private static string Between(string message, int key, int from, int to) => key >= 1 && to + 2 >= 1 && to >= from ? message[from..to] : "";
}
