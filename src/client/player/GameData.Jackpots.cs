namespace Kavora.Client;

/// <summary>How the shown jackpots climb; the sums that are paid come from the server.</summary>
public partial class GameData
{
    /// <summary>One jackpot for each unit of bet: it climbs to the gate, then to the target, in seconds.</summary>
    public readonly record struct GAME_JP_RUN_DATA(decimal startNum, decimal gateNum, decimal targetNum, float firstStageTime, float secondStageTime);

    public List<GAME_JP_RUN_DATA> CalculateGameJPRunData() => CalculateGameJpRunDataWithGameId(CurrentGame.GameID);

    public List<GAME_JP_RUN_DATA> CalculateGameJpRunDataWithGameId(int gameId) =>
        Calculate(_gameLevelDataManager.GetGameLevelDataByGameID(gameId)[0].listJpValues);

    public List<GAME_JP_RUN_DATA> CalculateGameRapidJPRunData() => Calculate(CurrentGame.listRapidJpValues);

    private GameLevelData CurrentGame => _gameLevelDataManager.CurrentGameLevelData ?? throw new InvalidOperationException("no game is being played");

    private List<GAME_JP_RUN_DATA> Calculate(List<decimal> values)
    {
        double least = _fixedMapDataManager.GetMapDataToDouble(FIXED_KEY.JP_GAME_TARGET_RND_MIN);
        double most = _fixedMapDataManager.GetMapDataToDouble(FIXED_KEY.JP_GAME_TARGET_RND_MAX);
        double firstStage = _fixedMapDataManager.GetMapDataToDouble(FIXED_KEY.JP_GAME_ADD_FIRST_STAGE);
        double denominator = _fixedMapDataManager.GetMapDataToDouble(FIXED_KEY.JP_GAME_GATE_DENOMINATOR);
        float low = (float)(least / 100.0);
        float high = (float)(most / 100.0);
        decimal rate = (decimal)(firstStage / 10000.0);
        return values.ConvertAll(value =>
        {
            // The sum is single precision before it meets the amount.
            decimal target = value * (decimal)(App.World.Random.Range(low, high) + 1);
            decimal gate = value + (target - value) / (decimal)denominator;
            float seconds = (float)((gate - value) / (rate * value));
            return new GAME_JP_RUN_DATA(value, gate, target, seconds, seconds);
        });
    }
}
