/*
 * Turns the JSON settings into a plain struct: Parse reads the top level and hands each nested
 * section to Server or Assets, which use the same Flag and Text readers. The JSON keys are taken
 * from the property names through nameof, so renaming a property also changes the key that is
 * read. Key matching is case-sensitive.
 */
using System.Text.Json;

namespace Kavora.Client;

/// <summary>The start-up settings, as "/InputIpData.json" holds them.</summary>
public struct InputIpData
{
    public bool isForceUpdate { get; set; }

    public bool isSuggestUpdate { get; set; }

    public bool isAllowRemoteJs { get; set; }

    public bool isAllowRemoteCs { get; set; }

    public ServerConfigData playerServerConfig { get; set; }

    public S3ConfigData playerS3Config { get; set; }

    public bool whiteListSetToDebugServer { get; set; }

    public bool whiteListSetToDebugS3 { get; set; }

    public ServerConfigData whiteListServerConfig { get; set; }

    public S3ConfigData whiteListS3Config { get; set; }

    /// <summary>Missing keys read as false or as empty texts, unknown ones are left out. What is no such file throws.</summary>
    public static InputIpData Parse(ReadOnlyMemory<byte> json)
    {
        // The document is disposed on return; that is fine because only booleans and strings leave
        // it, no JsonElement.
        using var document = JsonDocument.Parse(json);
        var root = document.RootElement;
        // A root that is no object, such as an array, throws at the first lookup.
        return new InputIpData
        {
            isForceUpdate = Flag(root, nameof(isForceUpdate)),
            isSuggestUpdate = Flag(root, nameof(isSuggestUpdate)),
            isAllowRemoteJs = Flag(root, nameof(isAllowRemoteJs)),
            isAllowRemoteCs = Flag(root, nameof(isAllowRemoteCs)),
            playerServerConfig = Server(root, nameof(playerServerConfig)),
            playerS3Config = Assets(root, nameof(playerS3Config)),
            whiteListSetToDebugServer = Flag(root, nameof(whiteListSetToDebugServer)),
            whiteListSetToDebugS3 = Flag(root, nameof(whiteListSetToDebugS3)),
            whiteListServerConfig = Server(root, nameof(whiteListServerConfig)),
            whiteListS3Config = Assets(root, nameof(whiteListS3Config)),
        };
    }

    /// <summary>
    /// A missing section gives default without passing through Text or Flag. A section that is
    /// present but null or a plain value throws at its first lookup.
    /// </summary>
    private static ServerConfigData Server(JsonElement root, string name) => !root.TryGetProperty(name, out var config) ? default : new ServerConfigData
    {
        protocol = Text(config, nameof(ServerConfigData.protocol)),
        uri = Text(config, nameof(ServerConfigData.uri)),
        port = Text(config, nameof(ServerConfigData.port)),
        station = Text(config, nameof(ServerConfigData.station)),
        isUseRsa = Flag(config, nameof(ServerConfigData.isUseRsa)),
    };

    private static S3ConfigData Assets(JsonElement root, string name) => !root.TryGetProperty(name, out var config) ? default : new S3ConfigData
    {
        protocol = Text(config, nameof(S3ConfigData.protocol)),
        bucketUri = Text(config, nameof(S3ConfigData.bucketUri)),
        versionString = Text(config, nameof(S3ConfigData.versionString)),
    };

    /// <summary>
    /// Takes only the JSON literals true and false: "true" in quotes, 1 or null throws.
    /// </summary>
    private static bool Flag(JsonElement from, string name) => from.TryGetProperty(name, out var value) && value.GetBoolean();

    /// <summary>
    /// Absent and null both give an empty text, while a number throws, so a port has to be written
    /// as "8080" and not as 8080.
    /// </summary>
    private static string Text(JsonElement from, string name) => from.TryGetProperty(name, out var value) ? value.GetString() ?? "" : "";
}
