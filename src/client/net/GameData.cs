namespace Kavora.Client;

/// <summary>What the servers told of games and features.</summary>
public partial class GameData
{
    private static GameData? _instance;

    private readonly GameLevelDataManager gameLevelDataManager = new();

    public static GameData Instance => _instance ??= new GameData();

    public GameLevelDataManager GetGameLevelDataManager() => gameLevelDataManager;

    public void Reset()
    {
    }
}
