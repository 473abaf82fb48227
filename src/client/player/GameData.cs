namespace Kavora.Client;

/// <summary>What the servers told of games and features.</summary>
public partial class GameData : IBaseData
{
    private static GameData? _instance;

    public Ts.Player? pb_player;
    public Ss.VipLevelList? pb_vipLevelList;
    public Ts.MissionDataList? MissionDataList;
    public Ts.Multiplier? mulitplier;
    public Ts.MiniGameInfo? miniGameInfo;

    private readonly GameLevelDataManager gameLevelDataManager;
    private readonly GameSlotDataManager gameSlotDataManager = new();
    private readonly FixedMapDataManager fixedMapDataManager;

    private GameData()
    {
        gameLevelDataManager = new GameLevelDataManager(this);
        fixedMapDataManager = new FixedMapDataManager(this);
    }

    public static GameData Instance => _instance ??= new GameData();

    public List<Ts.MissionData> list_missions => [.. Missions.List];

    public Ts.WeeklyMission? weekly_mission => Missions.WeeklyMission;

    private Ts.MissionDataList Missions => MissionDataList ?? throw new InvalidOperationException("the server has sent no missions yet");

    public GameLevelDataManager GetGameLevelDataManager() => gameLevelDataManager;

    public GameSlotDataManager GetGameSlotDataManager() => gameSlotDataManager;

    public FixedMapDataManager GetFixedMapDataManager() => fixedMapDataManager;

    public GameLevelData.GAME_TYPE GetCurrentGameType() => gameLevelDataManager.CurrentGameLevelData?.GameType ?? GameLevelData.GAME_TYPE.none;

    public int GetCurrentGameID()
    {
        if (gameLevelDataManager.CurrentGameLevelData is { } current)
        {
            return current.GameID;
        }

        App.World.Log.Error("當前並無進入遊戲");
        return 0;
    }

    public override void Reset()
    {
        ResetFreeCoinMap();
        miniGameInfo = null;
        fixedMapDataManager.Clear();
    }
}
