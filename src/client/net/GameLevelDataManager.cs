/*
 * Collects game records in the order they are added, duplicates included; looking up an unknown ID
 * gives an empty list, not null.
 */
namespace Kavora.Client;

public class GameLevelDataManager
{
    private readonly List<GameLevelData> listGameLevelData = [];

    /// <summary>The game being played.</summary>
    public GameLevelData? CurrentGameLevelData { get; set; }

    public void AddGameLevelData(GameLevelData data) => listGameLevelData.Add(data);

    public List<GameLevelData> GetGameLevelDataByGameID(int gameId) => listGameLevelData.FindAll(data => data.GameID == gameId);
}
