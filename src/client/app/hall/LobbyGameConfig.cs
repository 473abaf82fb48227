/*
 * Keeps the lobby's machines in three static arrays, GameSort, GameID and GameName, where one
 * index means one place. Init fills them from the game list and has SortGameId copy them into the
 * two dictionaries; the Get methods search the arrays. The arrays outlive the component, so a
 * later instance finds the old values until its own Init runs.
 */
namespace Kavora.Client;

/// <summary>The machines of the lobby in their order, with their names. Few of them are shown more than once.</summary>
public partial class LobbyGameConfig(Node node) : Component(node)
{
    private static LobbyGameConfig? _instance;

    public int GameNum = 3;

    public static int[] GameID { get; private set; } = [];

    public static string[] GameName { get; private set; } = [];

    public static int[] GameSort { get; private set; } = [];

    public static LobbyGameConfig? Instance => _instance.Exists() ? _instance : null;

    public SortedDictionary<int, int> m_dicGameSortId { get; } = [];

    public SortedDictionary<int, string> m_dicGameSortName { get; } = [];

    /// <summary>One machine fills three places, two fill four.</summary>
    public void Init(IReadOnlyList<GameLevelData> games)
    {
        int count = games.Count;
        GameNum = count switch
        {
            1 => 3,
            2 => 4,
            _ => count,
        };
        // GameSort comes first because the next two steps walk over it. The index wraps: one
        // machine A gives A, A, A and two give A, B, A, B.
        GameSort = [.. Enumerable.Range(0, GameNum)];
        GameID = [.. GameSort.Select(place => games[place % count].GameID)];
        GameName = [.. GameSort.Select(place => games[place % count].GameName)];
        SortGameId();
    }

    public void SortGameId()
    {
        m_dicGameSortId.Clear();
        m_dicGameSortName.Clear();
        for (int i = 0; i < GameSort.Length; i++)
        {
            m_dicGameSortId[GameSort[i]] = GameID[i];
            m_dicGameSortName[GameSort[i]] = GameName[i];
        }
    }

    /// <summary>
    /// A repeated machine is found at its first place. An unknown id gives an empty text, where the
    /// number lookups give -1.
    /// </summary>
    public string GetGameNameByGameID(int id) => Array.IndexOf(GameID, id) is >= 0 and var place ? GameName[place] : "";

    public int GetGameIdByGameName(string name) => Array.IndexOf(GameName, name) is >= 0 and var place ? GameID[place] : -1;

    public int GetSortByGameId(int id) => Array.IndexOf(GameID, id) is >= 0 and var place ? GameSort[place] : -1;

    public int GetSortByGameName(string name) => Array.IndexOf(GameName, name) is >= 0 and var place ? GameSort[place] : -1;

    protected override void OnCreated() => _instance = this;

    /// <summary>
    /// Lets go only if the reference is still this one, so a newer instance stays registered.
    /// </summary>
    protected override void OnDestroyed() => _instance = _instance.Is(this) ? null : _instance;
}
