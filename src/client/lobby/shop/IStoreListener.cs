/*
 * Receives a store's reports: whether it is ready, and what becomes of purchases.
 */
namespace Kavora.Client;

public interface IStoreListener
{
    void OnInitialized(IStore store, IStoreExtensions extensions);

    void OnInitializeFailed(InitializationFailureReason reason);

    PurchaseProcessingResult ProcessPurchase(StorePurchase purchase);

    void OnPurchaseFailed(string product, PurchaseFailureReason reason);
}
