namespace Kavora.Client;

/// <summary>The record of a template's load, with accessors for the scripts.</summary>
public sealed class AddressableHandleSceneObjectWrap(string key) : AddressableHandleWrap<Template<Component>>(key)
{
    public string GetKey() => Key;

    public AssetOperation<Template<Component>>? GetHandle() => Handle;

    public bool GetIsLocalized() => IsLocalized;

    /// <summary>Whether a localized template is held.</summary>
    public bool GetLocalizedPrefab() => LocalizedPrefab is not null;

    public bool GetIsComplete() => IsCompleted;

    public bool GetIsCancel() => IsCancelled;

    public void Cancel() => IsCancelled = true;
}
