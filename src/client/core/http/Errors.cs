/*
 * Each failure carries three texts for three readers. Known failures are static objects, while the
 * factory methods build a new one from the codes and details of the case. Those that go through
 * Fixed use one text for log and records; HttpError and SlotError tell the two apart. Numeric
 * codes are formatted by Text.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>A failure that ends the player's connection: a code for the player, a text for the log, a text for the records.</summary>
public sealed class Errors
{
    /// <summary>
    /// These static objects are shared and their texts can be set, so a change to one is seen
    /// wherever it is used.
    /// </summary>
    public static readonly Errors DebugTool = new("DebugTool");
    public static readonly Errors Disconnected = Fixed("CN001", "Disconnected");
    public static readonly Errors LobbyUnauthorized = Fixed("SL401", "Lobby Unauthorized");
    public static readonly Errors MessageUnauthorized = Fixed("SMP401", "Message Unauthorized");
    public static readonly Errors BonusUnauthorized = Fixed("SMBN401", "Bonus Unauthorized");
    public static readonly Errors BroadcastUnauthorized = Fixed("SMBC401", "Broadcast Unauthorized");
    public static readonly Errors PingUnauthorized = Fixed("STT401", "Ping Unauthorized");
    public static readonly Errors ConnectFail = new("Connect Fail");
    public static readonly Errors LoginLobbyTimeout = new("Login Lobby Timeout");
    public static readonly Errors LoginLobbyDisconnected = new("Login Lobby Disconnected");

    public Errors(string shortMessage, string debugMessage, string eventMessage)
    {
        ShortMessage = shortMessage;
        DebugMessage = debugMessage;
        EventMessage = eventMessage;
    }

    public Errors(string message)
        : this(message, message, message)
    {
    }

    public string ShortMessage { get; set; }

    public string DebugMessage { get; set; }

    public string EventMessage { get; set; }

    public static Errors LoginFail(string? debug) => Fixed("CN002", debug ?? "");

    public static Errors DownloadJsCatalogError(long code, string? message) => Fixed("CJS001", Text($"DownloadJsCatalogError {code} {message}"));

    /// <summary>
    /// A null filecode adds nothing and leaves "DL_" as the short message.
    /// </summary>
    public static Errors DownloadError(string? filecode, long code, string? message) => Fixed("DL_" + filecode, Text($"DownloadError {code} {message}"));

    public static Errors AddressablesError(string? message) => Fixed("CAA001", "Addressables Error " + message);

    public static Errors LoadSceneFail(string? sceneName) => Fixed("CAA002", $"Load Scene {sceneName} Fail");

    /// <summary>
    /// Code 500 with "timeout" gives "SL500" for the player, "timeout" for the log and
    /// "SL500_timeout" for the records.
    /// </summary>
    public static Errors HttpError(int code, string? error) => new(Text($"SL{code}"), error ?? "", Text($"SL{code}_{error}"));

    /// <summary>
    /// The short message joins the numbers without a separator: command 12 and code 3 give
    /// "SL200123". In the log text the casts print the members' names, or the plain number where no
    /// member has it.
    /// </summary>
    public static Errors LobbyError(int command, int code, string? message) =>
        Fixed(Text($"SL200{command}{code}"), $"{(Ts.EnumRequestCmd)command} {(Cs.EnumErrorCode)code} {message}");

    /// <summary>
    /// Formed like the short message of LobbyError, with the command fixed and a text of its own.
    /// </summary>
    public static Errors OrderClearError(int code, string? message) =>
        Fixed(Text($"SL200{(int)Ts.EnumRequestCmd.CommandSendClearIapRecordResult}{code}"), Text($"OrderClearError {code} {message}"));

    public static Errors OrderRecordError(int code, string? message) =>
        Fixed(Text($"SL200{(int)Ts.EnumRequestCmd.CommandSendOrderShopItemResult}{code}"), Text($"OrderRecordError {code} {message}"));

    /// <summary>
    /// Code 500, route "spin" and slot "A" give "SG500 spin A" for the records. An empty debug text
    /// is replaced by the short code.
    /// </summary>
    public static Errors SlotError(int code, string? message, string? debug, string? route, string? slotName)
    {
        string code3 = Text($"SG{code}");
        return new Errors(code3, string.IsNullOrEmpty(debug) ? code3 : debug, $"{code3} {route} {slotName}");
    }

    /// <summary>
    /// The closing R, like the N of SlotNetworkError, keeps the same number apart from a plain
    /// SlotError: SG503R, SG503N, SG503.
    /// </summary>
    public static Errors SlotRetryError(long code) => Fixed(Text($"SG{code}R"), Text($"Http Retry Over Limit. {code}"));

    public static Errors SlotNetworkError(long code, string? message) => Fixed(Text($"SG{code}N"), "SlotNetworkError. " + message);

    private static Errors Fixed(string shortMessage, string message) => new(shortMessage, message, message);

    /// <summary>
    /// Takes a FormattableString because a plain string parameter would arrive already formatted in
    /// the machine's own culture.
    /// </summary>
    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
