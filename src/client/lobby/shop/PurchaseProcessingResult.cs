namespace Kavora.Client;

public enum PurchaseProcessingResult
{
    Complete = 0,

    /// <summary>The purchase stays open until it is confirmed.</summary>
    Pending = 1,
}
