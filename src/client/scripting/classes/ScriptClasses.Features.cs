namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Features =
    [
        typeof(CoinCollectSystem),
        typeof(CollectMenuInfo),
        typeof(DailyMissionManager),
        typeof(DailyMissionUIItem_New),
        typeof(MiniGameHitFly),
        typeof(MiniGameHitFlyObj),
        typeof(MissionMedalReuseItem),
        typeof(MissionUIManager),
        typeof(MissionUIMiniIconManager),
        typeof(PlayerCoinNumText),
        typeof(TrinomenData),
    ];
}
