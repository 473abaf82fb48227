/*
 * Passes the store's reports and the game's wishes to buy on to static delegates that the scripts
 * set. Calls from the store arrive through IStoreListener, and BuyProduct takes the other
 * direction, packing its arguments into an IapInfo. Each delegate has to be set before its first
 * use, because Hook throws otherwise.
 */
namespace Kavora.Client;

/// <summary>Stands between the store and what sells something. The calls of both lead through the scripts to <see cref="Purchases"/>.</summary>
public partial class IAPManager : IStoreListener
{
    public static Action<IStore, IStoreExtensions>? OnInitializedTs;
    public static Action<InitializationFailureReason>? OnInitializeFailedTs;
    public static Action<StorePurchase>? OnProcessPurchaseTs;
    public static Action<string, PurchaseFailureReason>? OnPurchaseFailedTs;
    public static Func<string, string>? GetLocalizedPriceStringTs;
    public static Action<IapInfo>? BuyProductTs;

    /// <summary>
    /// Null until OnInitialized has run; GetTransactionHistory throws up to then.
    /// </summary>
    private IStoreExtensions? _extensionProvider;

    /// <summary>
    /// Made at the first access and kept from then on.
    /// </summary>
    public static IAPManager Instance => field ??= new();

    public static string GetLocalizedPriceString(string packageName) => Hook(GetLocalizedPriceStringTs, nameof(GetLocalizedPriceStringTs))(packageName);

    public void BuyProduct(Ts.EnumIAPShopType shopType, string packageName, uint packageId, decimal rewardCoin, ulong vipPoint, string[] packageList,
        Action? onSuccess, Action? onFail) =>
        Hook(BuyProductTs, nameof(BuyProductTs))(new IapInfo
        {
            IapShopType = (int)shopType,
            PackageName = packageName,
            PackageID = packageId,
            RewardCoin = rewardCoin,
            VipPoint = vipPoint,
            PackageList = packageList,
            OnSuccess = onSuccess,
            OnFail = onFail,
        });

    public IReadOnlyList<StorePurchase> GetTransactionHistory() =>
        _extensionProvider?.TransactionHistory ?? throw new InvalidOperationException("the store has no history before it is initialised");

    /// <summary>The scripts may ask for the history as soon as they hear of this.</summary>
    public void OnInitialized(IStore store, IStoreExtensions extensions)
    {
        // Kept before the hook runs, since GetTransactionHistory would throw inside it otherwise.
        _extensionProvider = extensions;
        Hook(OnInitializedTs, nameof(OnInitializedTs))(store, extensions);
    }

    public void OnInitializeFailed(InitializationFailureReason reason) => Hook(OnInitializeFailedTs, nameof(OnInitializeFailedTs))(reason);

    /// <summary>Nothing is complete before the server has granted it.</summary>
    public PurchaseProcessingResult ProcessPurchase(StorePurchase purchase)
    {
        Hook(OnProcessPurchaseTs, nameof(OnProcessPurchaseTs))(purchase);
        // The answer is the same whatever the scripts do; the purchase is closed later, through
        // ConfirmPendingPurchase.
        return PurchaseProcessingResult.Pending;
    }

    public void OnPurchaseFailed(string product, PurchaseFailureReason reason) => Hook(OnPurchaseFailedTs, nameof(OnPurchaseFailedTs))(product, reason);

    /// <summary>
    /// Turns a forgotten delegate into an error that names it, where a plain null call would not
    /// say which one is missing.
    /// </summary>
    private static T Hook<T>(T? hook, string name)
        where T : Delegate => hook ?? throw new InvalidOperationException($"the scripts have not set IAPManager.{name}");
}
