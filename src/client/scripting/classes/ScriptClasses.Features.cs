namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Features =
    [
        typeof(BannerTouchArea),
        typeof(CashBackItemManager),
        typeof(CashBackManager),
        typeof(CoinCollectSystem),
        typeof(CollectMenuInfo),
        typeof(GlobalPopupManager),
        typeof(MiniGameHitFly),
        typeof(MiniGameHitFlyObj),
        typeof(OneTimeOfferManager),
        typeof(PlayerCoinNumText),
        typeof(Promotions),
        typeof(StampSystem),
        typeof(TrinomenData),
        typeof(VipGreeting),
        typeof(VipPanelMgr),
    ];
}
