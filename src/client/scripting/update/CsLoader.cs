namespace Kavora.Client;

/// <summary>The patch file, which may replace what compiled classes offer as patch points.</summary>
public sealed class CsLoader() : HotfixFile("BundleCs.bytes", "Cs")
{
    public static bool CheckIfHasRemoteCs(string? remoteHash) => !string.IsNullOrEmpty(remoteHash);

    public IEnumerator<Wait> WaitLoadRemoteCs(string remoteHash) => WaitLoadRemote(remoteHash);

    public void WaitLoadCachedCs() => LoadCached();

    protected override string RemotePath(string hash) => $"/BundleCs_{hash}.bytes";

    protected override void Load(byte[] bytes) => PatchRuntime.Load(new MemoryStream(bytes, false));
}
