namespace Kavora.Client;

/// <summary>How the shown jackpots climb; the sums that are paid come from the server.</summary>
public partial class GameData
{
    /// <summary>One jackpot for each unit of bet: it climbs to the gate, then to the target, in seconds.</summary>
    public readonly record struct GAME_JP_RUN_DATA(decimal startNum, decimal gateNum, decimal targetNum, float firstStageTime, float secondStageTime);

    public List<GAME_JP_RUN_DATA> CalculateGameJPRunData() => Calculate(gameLevelDataManager.CurrentGameLevelData?.listJpValues);

    public List<GAME_JP_RUN_DATA> CalculateGameJpRunDataWithGameId(int gameId) =>
        Calculate(gameLevelDataManager.GetGameLevelDataByGameID(gameId).FirstOrDefault()?.listJpValues);

    public List<GAME_JP_RUN_DATA> CalculateGameRapidJPRunData() => Calculate(gameLevelDataManager.CurrentGameLevelData?.listRapidJpValues);

    private List<GAME_JP_RUN_DATA> Calculate(List<decimal>? values) => values?.ConvertAll(Calculate) ?? [];

    /// <summary>A missing or zero setting leaves the jackpot standing at its base value.</summary>
    private GAME_JP_RUN_DATA Calculate(decimal value)
    {
        const float Standing = 60;
        decimal denominator = fixedMapDataManager.GetMapDataToDecimal(FIXED_KEY.JP_GAME_GATE_DENOMINATOR);
        decimal speed = fixedMapDataManager.GetMapDataToDecimal(FIXED_KEY.JP_GAME_ADD_FIRST_STAGE) / 10000 * value;
        if (denominator == 0 || speed == 0)
        {
            return new GAME_JP_RUN_DATA(value, value, value, Standing, Standing);
        }

        float least = (float)fixedMapDataManager.GetMapDataToDouble(FIXED_KEY.JP_GAME_TARGET_RND_MIN) / 100;
        float most = (float)fixedMapDataManager.GetMapDataToDouble(FIXED_KEY.JP_GAME_TARGET_RND_MAX) / 100;
        decimal target = value * (1 + (decimal)App.World.Random.Range(least, most));
        decimal gate = value + (target - value) / denominator;
        float seconds = (float)((gate - value) / speed);
        return new GAME_JP_RUN_DATA(value, gate, target, seconds, seconds);
    }
}
