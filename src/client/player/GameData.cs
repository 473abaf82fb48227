/*
 * Gives the client one shared place for what the servers sent, reached through Instance. Some
 * messages are kept as plain fields, missions go through a property that raises an event, and
 * games, slots and settings are left to managers that this object creates and hands out. Reset
 * clears a part of this state.
 */
namespace Kavora.Client;

/// <summary>What the servers told of games and features.</summary>
public partial class GameData : IBaseData
{
    private static GameData? _instance;

    public Ts.Player? pb_player;
    public Ss.VipLevelList? pb_vipLevelList;
    public Ts.Multiplier? mulitplier;
    public Ts.MiniGameInfo? miniGameInfo;

    private readonly GameLevelDataManager _gameLevelDataManager;
    private readonly GameSlotDataManager _gameSlotDataManager = new();
    private readonly FixedMapDataManager _fixedMapDataManager;

    private GameData()
    {
        // Created here and not at the field, because a field initializer cannot pass this.
        _gameLevelDataManager = new GameLevelDataManager(this);
        _fixedMapDataManager = new FixedMapDataManager(this);
    }

    public static GameData Instance => _instance ??= new GameData();

    /// <summary>The servers have told of missions.</summary>
    public event Action? MissionsTold;

    public Ts.MissionDataList? MissionDataList
    {
        get;
        set
        {
            // Stored before the event is raised, so listeners already read the new list. Setting
            // null drops the missions without telling anyone.
            field = value;
            if (value is not null)
            {
                MissionsTold?.Invoke();
            }
        }
    }

    /// <summary>
    /// A new list on each read, so changing it leaves the server's data alone. Throws before any
    /// missions have arrived; HasMissions can be asked first and is also false for an empty list.
    /// </summary>
    public List<Ts.MissionData> list_missions => [.. Missions.List];

    public Ts.WeeklyMission? weekly_mission => Missions.WeeklyMission;

    /// <summary>Whether there are missions; not every server sets any.</summary>
    public bool HasMissions => MissionDataList is { List.Count: > 0 };

    private Ts.MissionDataList Missions => MissionDataList ?? throw new InvalidOperationException("the server has sent no missions yet");

    public GameLevelDataManager GetGameLevelDataManager() => _gameLevelDataManager;

    public GameSlotDataManager GetGameSlotDataManager() => _gameSlotDataManager;

    public FixedMapDataManager GetFixedMapDataManager() => _fixedMapDataManager;

    /// <summary>
    /// Outside a game this quietly answers none, whereas GetCurrentGameID logs an error and answers
    /// 0.
    /// </summary>
    public GameLevelData.GAME_TYPE GetCurrentGameType() => _gameLevelDataManager.CurrentGameLevelData?.GameType ?? GameLevelData.GAME_TYPE.none;

    public int GetCurrentGameID()
    {
        if (_gameLevelDataManager.CurrentGameLevelData is { } current)
        {
            return current.GameID;
        }

        App.World.Log.Error("當前並無進入遊戲");
        return 0;
    }

    /// <summary>
    /// Drops the free coin records and the mini game. Player, VIP levels, multiplier, missions and
    /// the game list stay, and so do the settings, whose Clear has an empty body.
    /// </summary>
    public override void Reset()
    {
        ResetFreeCoinMap();
        miniGameInfo = null;
        _fixedMapDataManager.Clear();
    }
}
