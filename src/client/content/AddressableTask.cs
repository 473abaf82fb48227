namespace Kavora.Client;

/// <summary>Loads one asset by its key.</summary>
public partial class AddressableTask<T>(AddressableSystem addressable, string key)
    where T : class
{
    private readonly AddressableSystem mAddressable = addressable;

    public string Key { get; } = key;
}
