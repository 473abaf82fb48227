namespace Kavora.Client;

/// <summary>What a store offers besides selling.</summary>
public interface IStoreExtensions
{
    /// <summary>What was paid for since the program started, the oldest first.</summary>
    IReadOnlyList<StorePurchase> TransactionHistory { get; }
}
