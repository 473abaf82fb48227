namespace Kavora.Client;

/// <summary>Follows one asset key through its download and its load.</summary>
public interface IListener
{
    void OnProgress(string key, float progress);

    void OnAssetLoaded(string key, object? o);

    void OnDownloadCompleted(string key);
}
