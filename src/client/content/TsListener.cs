namespace Kavora.Client;

/// <summary>Hands what is heard of a key to the scripts.</summary>
public sealed class TsListener(Action<string, float>? onProgress, Action<string>? onDownloadCompleted, Action<string, object?>? onAssetLoaded) : IListener
{
    private readonly Action<string, float>? mOnProgres = onProgress;
    private readonly Action<string>? mOnDownloadCompleted = onDownloadCompleted;
    private readonly Action<string, object?>? mOnAssetLoaded = onAssetLoaded;

    public void OnProgress(string key, float progress) => mOnProgres?.Invoke(key, progress);

    public void OnAssetLoaded(string key, object? o) => mOnAssetLoaded?.Invoke(key, o);

    public void OnDownloadCompleted(string key) => mOnDownloadCompleted?.Invoke(key);
}
