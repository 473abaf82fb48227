/*
 * Contributes the classes for requests, downloads, retries and server settings to
 * ScriptClasses.All. Handles and infos are listed beside the classes that take them, as
 * FileDownloadHandle is with FileDownloader.
 */
namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Net =
    [
        typeof(Errors),
        typeof(FileDownloader),
        typeof(FileDownloadHandle),
        typeof(GetRequestHandle),
        typeof(HttpTool),
        typeof(InputIpData),
        typeof(NetworkConfig),
        typeof(NetworkManager),
        typeof(NoticeForceUpdateManager),
        typeof(PlayerData),
        typeof(PostRequestHandle),
        typeof(RequestHeaderInfo),
        typeof(RequestResultInfo),
        typeof(RetryUiInfo),
        typeof(RetryUiManager),
        typeof(S3ConfigData),
        typeof(ServerConfigData),
    ];
}
