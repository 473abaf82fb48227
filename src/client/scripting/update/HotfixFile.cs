using System.Security.Cryptography;

namespace Kavora.Client;

/// <summary>
/// A file that the asset host names by its hash. A copy stays in the cache folder; only bytes that passed every check are loaded, and
/// only what could be loaded is kept. A file that is the named one and is refused will not get better: it is reported once and left out.
/// </summary>
public abstract class HotfixFile(string bundleFileName, string title)
{
    protected string _bundleFileName { get; } = bundleFileName;

    /// <summary>Whether the last load has taken its file.</summary>
    public bool IsLoaded { get; private set; }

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

    internal static void Report(string what, Exception? error)
    {
        string text = error is null ? what : $"{what}: {error}";
        App.World.Log.Error(text);
        ActionRecordCenter.SendErrorMessageToServer(
            ClientErrorModuleEnum.CheckServerStateError, ClientErrorSubModEnum.RuntimeExceptionError, null, -1, 0, text);
    }

    protected abstract string RemotePath(string hash);

    protected abstract void Load(byte[] bytes);

    protected void LoadCached() => TryLoad(() => File.ReadAllBytes(_cachePath));

    /// <summary>Downloads until the named file has arrived.</summary>
    protected IEnumerator<Wait> WaitLoadRemote(string remoteHash, Action? arrived = null)
    {
        var retryInfo = new RetryUiInfo($"{title}Loader, {_bundleFileName}");
        try
        {
            while (true)
            {
                var download = new FileDownloadHandle(RemotePath(remoteHash));
                yield return Wait.For(FileDownloader.WaitDownloadFile(download));
                byte[] bytes = download.RequestHandle?.ReceivedData?.Bytes ?? [];
                if (IsNamed(bytes, remoteHash, download.FilePath))
                {
                    arrived?.Invoke();
                    LoadAndKeep(bytes);
                    yield break;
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

    private static bool IsNamed(byte[] bytes, string hash, string path)
    {
        bool isNamed = Hasher.GetHash(SHA1.Create(), bytes) == hash;
        if (!isNamed)
        {
            Report($"{path} does not match its hash", null);
        }

        return isNamed;
    }

    /// <summary>A copy that cannot be written only costs a download at the next start.</summary>
    private void LoadAndKeep(byte[] bytes)
    {
        if (!TryLoad(() => bytes))
        {
            return;
        }

        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(_cachePath)!);
            File.WriteAllBytes(_cachePath, bytes);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            App.World.Log.Warning($"{_cachePath} cannot be written: {error.Message}");
        }
    }

    private bool TryLoad(Func<byte[]> read)
    {
        try
        {
            Load(read());
            return IsLoaded = true;
        }
        catch (Exception error)
        {
            Report($"{_bundleFileName} is refused", error);
            return IsLoaded = false;
        }
    }
}
