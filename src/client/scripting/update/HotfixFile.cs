using System.Security.Cryptography;

namespace Kavora.Client;

/// <summary>
/// A file that the asset host names by its hash. A copy stays in the cache folder; only bytes that passed every check are loaded, and
/// only what could be loaded is kept.
/// </summary>
public abstract class HotfixFile(string bundleFileName, string title)
{
    protected string _bundleFileName { get; } = bundleFileName;

    private string _cachePath => Path.Combine(App.World.Device.CacheFolder, _bundleFileName);

    /// <summary>Whether the cached file has to be fetched again.</summary>
    public bool CheckIfHashDifferent(string? remoteHash)
    {
        if (!File.Exists(_cachePath))
        {
            App.World.Log.Info($"[{title}Loader] {title.ToUpperInvariant()}包不存在，需要下載。");
            return true;
        }

        try
        {
            string local = Hasher.GetHash(SHA1.Create(), File.ReadAllBytes(_cachePath));
            bool isSame = local == remoteHash;
            App.World.Log.Info($"[{title}Loader] 本地{title.ToUpperInvariant()}與遠端{title.ToUpperInvariant()} hash{(isSame ? "相同，不需要下載" : "不相同，需要下載")}, local: {local}, remote: {remoteHash}");
            return !isSame;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            App.World.Log.Error($"[{title}Loader] 讀取本地{title.ToUpperInvariant()}包時出錯，需要重新下載, Error: {error}");
            return true;
        }
    }

    /// <summary>Loads the cached file if it is the named one, otherwise downloads until a good one has arrived.</summary>
    public IEnumerator<Wait> WaitBringUpToDate(HotfixEntry entry)
    {
        if (!CheckIfHashDifferent(entry.Hash) && TryLoad(File.ReadAllBytes(_cachePath), entry))
        {
            yield break;
        }

        var retryInfo = new RetryUiInfo($"{title}Loader, {_bundleFileName}");
        try
        {
            yield return Wait.For(WaitDownload(entry, retryInfo));
        }
        finally
        {
            RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
        }
    }

    internal static void Report(string what, Exception? error)
    {
        string text = error is null ? what : $"{what}: {error}";
        App.World.Log.Error(text);
        ActionRecordCenter.SendErrorMessageToServer(
            ClientErrorModuleEnum.CheckServerStateError, ClientErrorSubModEnum.RuntimeExceptionError, null, -1, 0, text);
    }

    protected abstract string RemotePath(string hash);

    protected abstract void Load(byte[] bytes, HotfixEntry entry);

    private IEnumerator<Wait> WaitDownload(HotfixEntry entry, RetryUiInfo retryInfo)
    {
        while (true)
        {
            var download = new FileDownloadHandle(RemotePath(entry.Hash!));
            yield return Wait.For(FileDownloader.WaitDownloadFile(download));
            byte[] bytes = download.RequestHandle?.ReceivedData?.Bytes ?? [];
            if (IsNamed(bytes, entry, download.FilePath) && TryLoad(bytes, entry))
            {
                Directory.CreateDirectory(Path.GetDirectoryName(_cachePath)!);
                File.WriteAllBytes(_cachePath, bytes);
                yield break;
            }

            RetryUiManager.StartCountSecondShowNetworkRetryView(retryInfo);
            yield return NetworkConfig.RETRY_INTERVAL;
        }
    }

    private static bool IsNamed(byte[] bytes, HotfixEntry entry, string path)
    {
        bool isNamed = Hasher.GetHash(SHA1.Create(), bytes) == entry.Hash;
        if (!isNamed)
        {
            Report($"{path} does not match its hash", null);
        }

        return isNamed;
    }

    private bool TryLoad(byte[] bytes, HotfixEntry entry)
    {
        try
        {
            Load(bytes, entry);
            return true;
        }
        catch (Exception error)
        {
            Report($"{_bundleFileName} is refused", error);
            File.Delete(_cachePath);
            return false;
        }
    }
}
