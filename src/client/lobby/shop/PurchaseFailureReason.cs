/*
 * Tells why a purchase failed; Purchases.Fail shows a notice for Unknown.
 */
namespace Kavora.Client;

public enum PurchaseFailureReason
{
    PurchasingUnavailable = 0,
    ExistingPurchasePending = 1,
    ProductUnavailable = 2,
    UserCancelled = 4,
    Unknown = 7,
}
