namespace Kavora.Client;

public partial class DailyMissionManager(UIControlSystem system) : KeyedUIManager(system, "DailyMission", "DailyMissionManager", "DailyMissionManager_Straight");
