using System.Security.Cryptography;

namespace Kavora.Client;

/// <summary>
/// The bundle of all script modules. Downloaded scripts are checked by their maker's signature when the build has a key; without one
/// they must come over https, except from this very machine.
/// </summary>
public sealed class JsLoader() : HotfixFile("bundlejs.zip", "Js")
{
    /// <summary>The maker's signature, as the asset host's entry gives it.</summary>
    public string? Signature { get; set; }

    public IEnumerator<Wait> WaitLoadRemoteJs(string remoteHash) =>
        WaitLoadRemote(remoteHash, () => ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassLogin, 15, "3", "Success"));

    public void LoadCachedJs() => LoadCached();

    /// <summary>The scripts that ship with the program.</summary>
    public IEnumerator<Wait> LoadStreamingAssetJs()
    {
        string folder = App.World.Device.BuiltinFolder;
        if (!GlobalDefine.HOST_ANDROID || GlobalDefine.HOST_EDITOR)
        {
            LoadPacked(() => Zipper.LoadJsZipFile(Path.Combine(folder, _bundleFileName)));
            yield break;
        }

        var handle = new GetRequestHandle(new Uri(Path.GetFullPath(folder)).AbsoluteUri, "/" + _bundleFileName);
        yield return Wait.For(HttpTool.SendGetRequest(handle));
        LoadPacked(() => Zipper.ExtractJSZip(handle.ReceivedData?.Bytes ?? throw new InvalidDataException(handle.Error)));
    }

    protected override string RemotePath(string hash) => $"/bundlejs_{hash}.zip";

    protected override void Load(byte[] bytes)
    {
        CheckOrigin(bytes);
        Zipper.ExtractJSZip(bytes);
    }

    private void CheckOrigin(byte[] bytes)
    {
        string publicKey = App.Profile.Deployment.ScriptPublicKey;
        if (publicKey.Length > 0)
        {
            PatchRuntime.CheckSignature(publicKey, bytes, Convert.FromBase64String(Signature ?? ""));
            return;
        }

        var root = new Uri(NetworkConfig.S3Url);
        if (root.Scheme != Uri.UriSchemeHttps && !root.IsLoopback)
        {
            throw new CryptographicException($"scripts from {root.Host} are neither signed nor fetched over https");
        }
    }

    /// <summary>Without scripts there is no way on, so that the player is told.</summary>
    private static void LoadPacked(Action load)
    {
        try
        {
            load();
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Report("the scripts that ship with the program cannot be read", error);
            GameManager.Instance!.NotifyLogout(Errors.DownloadError("JS", 0, error.Message));
            throw;
        }
    }
}
