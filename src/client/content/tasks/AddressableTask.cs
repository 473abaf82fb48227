namespace Kavora.Client;

/// <summary>A pending load of any asset type.</summary>
public abstract class AddressableTask : BaseTask
{
    /// <summary>The owner under which the loaded asset is kept until <see cref="AddressableSystem.ReleaseHandle"/>.</summary>
    public int AssetHandleKey { get; set; }
}
