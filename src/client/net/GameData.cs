/*
 * Creates its shared instance on first use and keeps the same three managers for as long as that
 * instance lives. The jackpot calculation combines the game levels and the loose settings held
 * here.
 */
namespace Kavora.Client;

/// <summary>What the servers told of games and features.</summary>
public partial class GameData
{
    private static GameData? _instance;

    private readonly GameLevelDataManager gameLevelDataManager = new();
    private readonly GameSlotDataManager gameSlotDataManager = new();
    private readonly FixedMapDataManager fixedMapDataManager = new();

    public static GameData Instance => _instance ??= new GameData();

    public GameLevelDataManager GetGameLevelDataManager() => gameLevelDataManager;

    public GameSlotDataManager GetGameSlotDataManager() => gameSlotDataManager;

    public FixedMapDataManager GetFixedMapDataManager() => fixedMapDataManager;
}
