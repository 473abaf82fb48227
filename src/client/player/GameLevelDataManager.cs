namespace Kavora.Client;

/// <summary>The games of the server's slot list, and the one being played.</summary>
public class GameLevelDataManager(GameData gameData) : BaseDataManager(gameData)
{
    /// <summary>A filter that the scripts keep here.</summary>
    public GAMELOBBY_TYPE lobbyType = GAMELOBBY_TYPE.ALL;

    /// <summary>Grows with every slot list; clearing does not empty it.</summary>
    public List<int> listOfAllGameID = [];

    private readonly Dictionary<int, string> _dictGameNames = [];
    private readonly List<GameLevelData> _listAllGameIDName = [];
    private readonly List<GameLevelData> _listGameLevelData = [];
    private readonly List<GameLevelData> _listOpenData = [];
    private List<GameLevelData> _listOfNowData = [];
    private GameLevelData? _currentGameLevelData;

    public enum GAMELOBBY_TYPE
    {
        ALL = 0,
        SLOT = 1,
    }

    /// <summary>The game being played.</summary>
    public GameLevelData? CurrentGameLevelData
    {
        get => _currentGameLevelData;
        set => _currentGameLevelData = value;
    }

    public void SetCurrentGameLevelData(GameLevelData? data) => _currentGameLevelData = data;

    public void AddGameLevelData(GameLevelData data)
    {
        _listGameLevelData.Add(data);
        listOfAllGameID.Add(data.GameID);
    }

    public void AddAllGameData(GameLevelData data) => _listAllGameIDName.Add(data);

    public List<GameLevelData> GetAllGameNameList() => _listAllGameIDName;

    public List<GameLevelData> GetCurrentTotalGamelLevelData() => _listGameLevelData;

    /// <summary>Makes a new list to show. Whoever holds the one before sees it emptied.</summary>
    public List<GameLevelData> SetGetNowListData(GAMELOBBY_TYPE type)
    {
        _listOfNowData.Clear();
        return _listOfNowData = [.. _listGameLevelData];
    }

    /// <summary>A place outside the list gives an empty record.</summary>
    public GameLevelData GetGameLevelDataByIndex(int index) =>
        index >= 0 && index < _listOfNowData.Count ? _listOfNowData[index] : new GameLevelData();

    public List<GameLevelData> GetGameIDListToData(List<int> gameIds) => [.. gameIds.SelectMany(GetGameLevelDataByGameID)];

    public List<GameLevelData> GetGameLevelDataByGameID(int gameId) => _listGameLevelData.FindAll(data => data.GameID == gameId);

    public int GetLastRoomID(int gameId) => GetGameLevelDataByGameID(gameId)[^1].RoomID;

    /// <summary>Always none, since rooms are not told apart.</summary>
    public GameLevelData? GetGameLevelDataByGameIDAndRoomID(int gameId, int roomId) => null;

    public List<int> GetAllGameID() => [.. _dictGameNames.Keys];

    public List<int> OpenGameIDList() => _listOpenData.ConvertAll(data => data.GameID);

    public int GetOpenGameCount() => _listOpenData.Count;

    public void SortList()
    {
        Sort(_listGameLevelData);
        Sort(_listOfNowData);
    }

    /// <summary>Picks the games that can be opened.</summary>
    public void OpneGameLevelData()
    {
        _listOpenData.Clear();
        _listOpenData.AddRange(_listGameLevelData.Where(
            data => data.GameMark != Ss.EnumSlotMarkType.SlotMarkComingSoon && !data.CommingSoon && !data.IsAvailable));
    }

    /// <summary>The next open game that the player's level unlocks; the same one when there is no other.</summary>
    public GameLevelData GetNextGameLevelData(int index) => Neighbour(index, 1);

    public GameLevelData GetPreviousGameLevelData(int index) => Neighbour(index, -1);

    public override void Clear()
    {
        _dictGameNames.Clear();
        _listAllGameIDName.Clear();
        _currentGameLevelData = null;
        ClearAllGameLevelData();
    }

    public void ClearAllGameLevelData()
    {
        _listGameLevelData.Clear();
        _listOfNowData.Clear();
    }

    private static void Sort(List<GameLevelData> list)
    {
        list.Sort((a, b) => a.SortID.CompareTo(b.SortID));
        for (int i = 0; i < list.Count; i++)
        {
            list[i].machineIndex = i;
        }
    }

    private GameLevelData Neighbour(int index, int step)
    {
        int count = _listOpenData.Count;
        for (int i = 0; i < count; i++)
        {
            index += step;
            index = index >= count ? 0 : index < 0 ? count - 1 : index;
            if (PlayerData.Instance.LvNum >= _listOpenData[index].LimitedLevel)
            {
                break;
            }
        }

        return _listOpenData[index];
    }
}
