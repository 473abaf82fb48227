/*
 * Contributes the app-wide classes to ScriptClasses.All, among them storage, notifications,
 * hotfixes and event keys. GlobalDefine has to stay reachable, as the module that ScriptWarmUp
 * runs reads GlobalDefine.IsTestEnvironment.
 */
namespace Kavora.Client;

internal static partial class ScriptClasses
{
    /// <summary>
    /// JsBehaviour brings public Action fields such as _jsAwake, which ScriptWarmUp finds through
    /// All and prepares.
    /// </summary>
    private static readonly Type[] App =
    [
        typeof(ActionRecordCenter),
        typeof(BundleCatalog),
        typeof(ClientErrorModuleEnum),
        typeof(ClientErrorSubModEnum),
        typeof(CurtainController),
        typeof(DailyMissionEventKey),
        typeof(DateTimeConverter),
        typeof(GameManager),
        typeof(GamePauseSystem),
        typeof(GlobalDefine),
        typeof(HotfixManager),
        typeof(JsBehaviour),
        typeof(ListExtensionMethod),
        typeof(LocalConfig),
        typeof(LocalStorage),
        typeof(NotificationCenter),
        typeof(ObjectCache),
        typeof(SlotEventKey),
        typeof(StampEventKey),
    ];
}
