/*
 * Loads the mission panel and keeps the mission list the server sends. CallPrefab starts the load
 * and listens for the list, OnMissionListReturnMsg stores it in GameData, and OnInstantiate hands
 * the panel whatever is stored by then.
 */
namespace Kavora.Client;

/// <summary>Brings the mission panel and hands it the day's missions.</summary>
public sealed class DailyMissionManager(UIControlSystem system) : BaseUIManager(system)
{
    private MissionUIManager? _missionMng;

    /// <summary>
    /// Without level data, or with orientation 0, the plain key is used; any other orientation
    /// takes the STRAIGHT one.
    /// </summary>
    public static string GetBundlePath() =>
        (GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData is { orientation: not 0 } ? BundleCatalog.DAILY_MISSION_MANAGER_STRAIGHT : BundleCatalog.DAILY_MISSION_MANAGER).GetDescription();

    public override string GetAddressableKey() => GetBundlePath();

    public override string GetSystemLabel() => "DailyMission";

    /// <summary>None before the panel is there.</summary>
    public MissionUIManager? GetDailyMissionMng() => _missionMng;

    public override void CallPrefab(UIControl type, Action? onComplete)
    {
        base.CallPrefab(type, onComplete);
        ListenCommand(Ts.EnumRequestCmd.CommandSendMissionList, OnMissionListReturnMsg);
    }

    public void OnMissionListReturnMsg(RequestResultInfo requestResultInfo)
    {
        GameData.Instance.MissionDataList = requestResultInfo.Read(Ts.MissionDataList.Parser);
        App.World.Log.Info($"[DailyMissionManager] missionDataAll: {GameData.Instance.MissionDataList}");
    }

    protected override void OnInstantiate(Node screen)
    {
        _missionMng = screen.Get<MissionUIManager>();
        // The list is null if no answer has been stored yet.
        _missionMng?.SetMissionData(GameData.Instance.MissionDataList?.List, null);
    }
}
