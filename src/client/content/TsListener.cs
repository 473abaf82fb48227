/*
 * Forwards each IListener call to the matching callback given at construction, on the caller's
 * stack. A null callback means that its event is dropped, and an exception from a callback reaches
 * whoever notified the listener.
 */
namespace Kavora.Client;

/// <summary>Hands what is heard of a key to the scripts.</summary>
public sealed class TsListener(Action<string, float>? onProgress, Action<string>? onDownloadCompleted, Action<string, object?>? onAssetLoaded) : IListener
{
    private readonly Action<string, float>? _onProgress = onProgress;
    private readonly Action<string>? _onDownloadCompleted = onDownloadCompleted;
    private readonly Action<string, object?>? _onAssetLoaded = onAssetLoaded;

    public void OnProgress(string key, float progress) => _onProgress?.Invoke(key, progress);

    public void OnAssetLoaded(string key, object? o) => _onAssetLoaded?.Invoke(key, o);

    public void OnDownloadCompleted(string key) => _onDownloadCompleted?.Invoke(key);
}
