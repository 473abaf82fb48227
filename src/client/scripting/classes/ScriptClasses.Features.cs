/*
 * Contributes the classes of features around the games to ScriptClasses.All: missions, stamps,
 * cash back, offers, promotions and VIP panels.
 */
namespace Kavora.Client;

internal static partial class ScriptClasses
{
    /// <summary>
    /// A class left out here causes no build error; All just does not yield it. A renamed class
    /// stays listed but changes the name under which scripts see it.
    /// </summary>
    private static readonly Type[] Features =
    [
        typeof(AdPopupWindow),
        typeof(BannerTouchArea),
        typeof(BannerUI),
        typeof(CashBackItemManager),
        typeof(CashBackManager),
        typeof(CoinCollectSystem),
        typeof(CollectMenuInfo),
        typeof(DailyMissionManager),
        typeof(DailyMissionUIItem_New),
        typeof(GlobalPopupManager),
        typeof(MedalTrack),
        typeof(MiniGameHitFly),
        typeof(MiniGameHitFlyObj),
        typeof(MissionMedalReuseItem),
        typeof(MissionUIManager),
        typeof(MissionUIMiniIconManager),
        typeof(MyFirstKavQuestEndPopupZoomController),
        typeof(NewGameWindow),
        typeof(OneTimeOfferManager),
        typeof(PlayerCoinNumText),
        typeof(Promotions),
        typeof(StampSystem),
        typeof(TrinomenData),
        typeof(VipGreeting),
        typeof(VipPanelMgr),
    ];
}
