namespace Kavora.Client;

/// <summary>Follows an asset key across all its tasks.</summary>
public interface IListener
{
    void OnProgress(string key, float progress);

    void OnAssetLoaded(string key, object? o);

    void OnDownloadCompleted(string key);
}
