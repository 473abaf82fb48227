namespace Kavora.Client;

/// <summary>A paid purchase, with the store's own number for it.</summary>
public sealed class StorePurchase
{
    public string TransactionId { get; set; } = "";

    public string Product { get; set; } = "";

    public string Payload { get; set; } = "";
}
