/*
 * Contributes the classes that hold player, level and bet data to ScriptClasses.All, together with
 * those for heartbeat, network retry and update notices.
 */
namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Player =
    [
        typeof(FixedMapDataManager),
        typeof(FIXED_KEY),
        typeof(GameData),
        typeof(GameLevelData),
        typeof(GameLevelDataManager),
        typeof(GameSlotDataManager),
        typeof(HeartBeatManager),
        typeof(MsgNetworkAutoRetry),
        typeof(NoticeSuggestUpdateManager),
        typeof(PersonalSystem),
        typeof(SlotBets),
    ];
}
