/*
 * Connects the missions to the client: Managers builds a UIControl's manager on demand, and
 * Register binds each scene key to a factory for its component.
 */
namespace Kavora.Client;

/// <summary>The screens of the missions, by their keys.</summary>
public sealed class MissionScreens : IClientModule
{
    internal static Dictionary<UIControl, Func<UIControlSystem, BaseUIManager>> Managers { get; } = new()
    {
        [UIControl.DAILY_MISSION] = static system => new DailyMissionManager(system),
    };

    public void Register(World world)
    {
        var scenes = world.Scenes;
        scenes.Register("DailyMissionManager", node => new MissionUIManager(node));
        scenes.Register("DailyMissionManager_Straight", node => new MissionUIManager(node));
        // Both keys build the same class, which lays itself out by screen form;
        // DailyMissionAutoCollectSystem picks one by GameTool.IsPortrait.
        scenes.Register(DailyMissionAutoCollectPopup.Key, node => new DailyMissionAutoCollectPopup(node));
        scenes.Register(DailyMissionAutoCollectPopup.UprightKey, node => new DailyMissionAutoCollectPopup(node));
        scenes.Register("MissionMedalItem", node => new MissionMedalReuseItem(node));
    }
}
