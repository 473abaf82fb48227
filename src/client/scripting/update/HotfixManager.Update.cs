/*
 * Fetches two catalog entries and loads the C# patch and script bundle they name, as coroutines
 * that yield each wait to their caller. WaitLoadHotfix downloads the catalog if either kind of
 * remote code is allowed, then deals with C# before scripts. The two static entries carry the
 * catalog's hashes, versions and script signature to the loading steps. Both kinds compare hashes
 * to choose between a download and the cached copy, but only scripts fall back to the bundle
 * shipped with the program.
 */
using System.Text.Json;

namespace Kavora.Client;

/// <summary>Brings the patch file and the scripts up to date before the scripts start.</summary>
public static partial class HotfixManager
{
    private static HotfixEntry _remoteJsEntry = new();
    private static HotfixEntry _remoteCsEntry = new();

    private static JsLoader JsLoader => field ??= new();

    private static CsLoader CsLoader => field ??= new();

    public static IEnumerator<Wait> DownloadHotfixCatalog()
    {
        TraceTool.Start(LoginTraceConfig.CsCatalog);
        yield return Wait.For(ReadEntry("/CsEntry.json", entry => _remoteCsEntry = entry));
        TraceTool.Stop();
        TraceTool.Start(LoginTraceConfig.JsCatalog);
        yield return Wait.For(ReadEntry("/JsEntry.json", entry => _remoteJsEntry = entry));
        TraceTool.Stop();
        VersionInfoText = $"{App.World.Device.AppVersion}.{_remoteJsEntry.Version}.{_remoteCsEntry.Version}";
    }

    public static IEnumerator<Wait> WaitLoadHotfix()
    {
        bool isAllowRemoteCs = NetworkConfig.IsAllowRemoteCs;
        bool isAllowRemoteJs = NetworkConfig.IsAllowRemoteJs;
        if (isAllowRemoteCs || isAllowRemoteJs)
        {
            yield return Wait.For(DownloadHotfixCatalog());
        }

        TraceTool.Start(LoginTraceConfig.CsBundle);
        if (isAllowRemoteCs && CsLoader.CheckIfHasRemoteCs(_remoteCsEntry.Hash))
        {
            yield return Wait.For(WaitLoadCs(_remoteCsEntry.Hash!));
        }

        TraceTool.Stop();
        TraceTool.Start(LoginTraceConfig.JsBundle);
        bool hasRemoteJs = isAllowRemoteJs && !string.IsNullOrEmpty(_remoteJsEntry.Hash);
        if (hasRemoteJs)
        {
            yield return Wait.For(WaitLoadJs(_remoteJsEntry));
        }

        // Covers both having no remote scripts to load and a remote or cached load that returned
        // without leaving the loader loaded.
        if (!hasRemoteJs || !JsLoader.IsLoaded)
        {
            yield return Wait.For(JsLoader.LoadStreamingAssetJs());
        }

        TraceTool.Stop();
    }

    private static IEnumerator<Wait> WaitLoadCs(string hash)
    {
        if (CsLoader.CheckIfHashDifferent(hash))
        {
            yield return Wait.For(CsLoader.WaitLoadRemoteCs(hash));
        }
        else
        {
            CsLoader.WaitLoadCachedCs();
        }
    }

    private static IEnumerator<Wait> WaitLoadJs(HotfixEntry entry)
    {
        // Must be set before either branch, because JsLoader checks the bundle's bytes against it
        // when the build has a key.
        JsLoader.Signature = entry.Signature;
        if (JsLoader.CheckIfHashDifferent(entry.Hash))
        {
            yield return Wait.For(JsLoader.WaitLoadRemoteJs(entry.Hash!));
        }
        else
        {
            JsLoader.LoadCachedJs();
        }
    }

    /// <summary>A catalog that cannot be read counts as one that did not arrive.</summary>
    private static IEnumerator<Wait> ReadEntry(string path, Action<HotfixEntry> take)
    {
        var retryInfo = new RetryUiInfo($"HotfixManager, {path}");
        try
        {
            while (true)
            {
                // Each attempt needs a new handle, so that an unreadable answer is not parsed
                // again.
                var download = new FileDownloadHandle(path);
                yield return Wait.For(FileDownloader.WaitDownloadFile(download));
                try
                {
                    take(PlainJson.Read<HotfixEntry>(download.RequestHandle?.ReceivedData?.Bytes));
                    // Leaving here still runs the finally block, which ends the retry notice. Only
                    // a JsonException leads to another attempt; other exceptions end the
                    // coroutine.
                    yield break;
                }
                catch (JsonException error)
                {
                    HotfixFile.Report($"{path} cannot be read", error);
                }

                RetryUiManager.StartCountSecondShowNetworkRetryView(retryInfo);
                yield return NetworkConfig.RETRY_INTERVAL;
            }
        }
        finally
        {
            RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
        }
    }
}
