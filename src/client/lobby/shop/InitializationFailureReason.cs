/*
 * Tells a store's listener why initialising the store failed.
 */
namespace Kavora.Client;

public enum InitializationFailureReason
{
    PurchasingUnavailable = 0,
    NoProductsAvailable = 1,
    AppNotKnown = 2,
}
