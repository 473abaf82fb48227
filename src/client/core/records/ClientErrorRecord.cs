/*
 * Turns one error into a flat UTF-8 JSON object. The caller fills the public fields, then ToJson
 * adds what it reads at that moment about device, player and build, with ThirdParty supplying the
 * linked account. Nothing is cached, so two calls can differ if the player or the version changed
 * in between.
 */
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>What an error report says. The collector reads the members in this order.</summary>
public sealed class ClientErrorRecord
{
    public string? module;
    public string? submod;
    public string? api;
    public int status;
    public int retry;
    public string? error;
    public string? arg_s1;
    public string? arg_s2;
    public int arg_n1;
    public int arg_n2;

    public byte[] ToJson()
    {
        var device = App.World.Device;
        var player = PlayerData.Instance;
        var (platform, account) = ThirdParty();
        using var stream = new MemoryStream();
        // The inner using block disposes the writer, which flushes it, before the stream is
        // copied; otherwise the end of the object could be missing. The relaxed encoder leaves
        // most non-ASCII letters readable instead of escaping them.
        using (var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
        {
            json.WriteStartObject();
            Write("device_model", device.Model);
            Write("device_os", device.System);
            Write("app_platform", "Android");
            // Until a hotfix version text is known, the version of the installed app is reported.
            Write("app_version", string.IsNullOrEmpty(HotfixManager.VersionInfoText) ? device.AppVersion : HotfixManager.VersionInfoText);
            Write("ip_address", OwnAddress.Text);
            Write("country", device.Region);
            Write("language", device.Language);
            Write("clientid", player.UserId);
            Write("device_id", Plugin.UUID());
            Write("playersn", player.SerialNumber.ToString(CultureInfo.InvariantCulture));
            Write("third_platform", platform);
            Write("third_open_id", account);
            // From here on the keys are the field names themselves, so renaming a field changes
            // what the collector receives.
            Write(nameof(module), module);
            Write(nameof(submod), submod);
            Write(nameof(api), api);
            json.WriteNumber(nameof(status), status);
            json.WriteNumber(nameof(retry), retry);
            Write(nameof(error), error);
            Write(nameof(arg_s1), arg_s1);
            Write(nameof(arg_s2), arg_s2);
            json.WriteNumber(nameof(arg_n1), arg_n1);
            json.WriteNumber(nameof(arg_n2), arg_n2);
            json.WriteEndObject();

            // Missing text is written as "", so a key is present with a string value even when its
            // source is null.
            void Write(string name, string? text) => json.WriteString(name, text ?? "");
        }

        return stream.ToArray();
    }

    /// <summary>
    /// Facebook wins when both accounts have an id. Without a game manager or any id both parts are
    /// empty.
    /// </summary>
    private static (string Platform, string Account) ThirdParty()
    {
        if (!GameManager.Instance.Exists())
        {
            return ("", "");
        }

        var accounts = GameManager.Instance.Node;
        // The length pattern rejects null and empty ids alike, so a Facebook manager without a
        // user falls through to Apple.
        if (accounts.Find<FacebookManager>() is { FB_User_ID: { Length: > 0 } facebook })
        {
            return ("ThirdPartyFb", facebook);
        }

        return accounts.Find<AppleLoginManager>() is { } manager && manager.GetUserId() is { Length: > 0 } apple ? ("ThirdPartyApple", apple) : ("", "");
    }
}
