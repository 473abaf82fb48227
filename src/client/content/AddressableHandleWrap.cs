namespace Kavora.Client;

/// <summary>The record of one load by key, which its holder watches, cancels and releases.</summary>
public class AddressableHandleWrap<T>(string key)
    where T : class
{
    public string Key { get; set; } = key;

    public AssetOperation<T>? Handle { get; set; }

    public bool IsLocalized => LocalizedPrefab is not null;

    public LocalizedPrefab? LocalizedPrefab { get; set; }

    public bool IsCompleted { get; set; }

    public bool IsCancelled { get; set; }
}
