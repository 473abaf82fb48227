/*
 * Carries one set of hosts for players and one for allow-listed devices;
 * NetworkConfig.FetchInputIpData applies the first, RedirectToWhiteListServer the second.
 */
namespace Kavora.Client;

/// <summary>The start-up settings, as "/InputIpData.json" holds them; read them with <see cref="PlainJson"/>.</summary>
public struct InputIpData
{
    public bool isForceUpdate { get; set; }

    public bool isSuggestUpdate { get; set; }

    public bool isAllowRemoteJs { get; set; }

    public bool isAllowRemoteCs { get; set; }

    public ServerConfigData playerServerConfig { get; set; }

    public S3ConfigData playerS3Config { get; set; }

    /// <summary>
    /// While false, the redirect leaves the player server in place and whiteListServerConfig
    /// unread.
    /// </summary>
    public bool whiteListSetToDebugServer { get; set; }

    public bool whiteListSetToDebugS3 { get; set; }

    public ServerConfigData whiteListServerConfig { get; set; }

    public S3ConfigData whiteListS3Config { get; set; }
}
