namespace Kavora.Client;

/// <summary>The store that takes the player's money. A purchase stays open, and is reported at each start, until it is confirmed.</summary>
public interface IStore
{
    /// <summary>Tells the listener that the store is ready, then of every purchase that is still open.</summary>
    void Initialize(IStoreListener listener, IReadOnlyDictionary<string, uint> centsOfProducts);

    /// <summary>A product's price as the store's country writes it; empty for an unknown product.</summary>
    string PriceOf(string product);

    /// <param name="product">What is bought.</param>
    /// <param name="payload">Comes back with the purchase.</param>
    void InitiatePurchase(string product, string payload);

    /// <summary>Closes a purchase: the buyer has what was paid for.</summary>
    void ConfirmPendingPurchase(StorePurchase purchase);
}
