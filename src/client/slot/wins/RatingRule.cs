/*
 * Counts great wins in local storage and requests a popup once enough have come together. Check
 * does the counting, and Ask, run through the popup request, opens the panel and starts a pause.
 * End sets a stored flag that stops Check for good.
 */
namespace Kavora.Client;

/// <summary>Asks whether the player likes the game: after some great wins, days apart, and never again once the player went to rate.</summary>
public static class RatingRule
{
    private static readonly PendingUI Turn = new() { Rank = PopupRank.Question, Show = Ask };

    private static FixedMapDataManager Settings => GameData.Instance.GetFixedMapDataManager();

    /// <summary>Called after each paid round: asks the player when it is time to.</summary>
    public static void Check()
    {
        if (LocalStorage.GetBool(LocalConfig.SUGGESTION_CURRENT_END)
            || PlayerData.Instance.LvNum < Settings.GetMapDataToInt32(FIXED_KEY.SUGGESTION_AND_RATE_TRIGGER_NEED_LV)
            || ServerClock.Now < LocalStorage.GetLong(LocalConfig.SUGGESTION_CURRENT_DAY_CAN_TRIGGER)
            || !IsGreatWin())
        {
            return;
        }

        // The count is stored before it is compared, so it outlasts a restart; only Ask sets it
        // back to 0.
        int wins = LocalStorage.GetInt(LocalConfig.SUGGESTION_CURRENT_OVER_ODDS_TIMES) + 1;
        LocalStorage.SetInt(LocalConfig.SUGGESTION_CURRENT_OVER_ODDS_TIMES, wins);
        if (wins >= Settings.GetMapDataToInt32(FIXED_KEY.SUGGESTION_AND_RATE_OVER_ODDS_TIMES))
        {
            PopupManager.GetInstance().Request(Turn);
        }
    }

    public static void End() => LocalStorage.SetBool(LocalConfig.SUGGESTION_CURRENT_END, true);

    private static bool Ask()
    {
        // Days become seconds, as 3 give 259200; the long factor keeps the product from
        // overflowing an int.
        long pause = Settings.GetMapDataToInt32(FIXED_KEY.SUGGESTION_AND_RATE_AFTER_DAYS) * 86400L;
        // Storing this key also marks the player as asked, which IsGreatWin reads to pick its
        // threshold.
        LocalStorage.SetLong(LocalConfig.SUGGESTION_CURRENT_DAY_CAN_TRIGGER, ServerClock.Now + pause);
        LocalStorage.SetInt(LocalConfig.SUGGESTION_CURRENT_OVER_ODDS_TIMES, 0);
        UIControlSystem.Current?.CallUI(UIControl.SUGGESTION_AND_RATE, new Dictionary<string, object?> { ["iShowPanel"] = "0" }, null);
        return true;
    }

    /// <summary>Who has been asked before must win more.</summary>
    private static bool IsGreatWin()
    {
        bool wasAsked = LocalStorage.HasKey(LocalConfig.SUGGESTION_CURRENT_DAY_CAN_TRIGGER);
        var least = wasAsked ? FIXED_KEY.SUGGESTION_AND_RATE_AFTER_OVER_ODDS : FIXED_KEY.SUGGESTION_AND_RATE_FIRST_OVER_ODDS;
        // Without a running game or a win above 0 this is false. With a factor of 20, a bet of 100
        // needs 2000, and PatchPoints gets that verdict to decide.
        return App.World.Scenes.FindOfType<ISlotGameData>() is { decTotalWinNum: > 0 } round
            && PatchPoints.IsGreatWin(
                round.decTotalWinNum, round.decCurrentBetCoins, round.decTotalWinNum >= round.decCurrentBetCoins * Settings.GetMapDataToInt32(least));
    }
}
