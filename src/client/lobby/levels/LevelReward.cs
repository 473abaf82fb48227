using System.Globalization;

namespace Kavora.Client;

/// <summary>What a level-up brings, with the booster that multiplies its coins.</summary>
internal readonly record struct LevelReward(decimal Coins, decimal VipPoints, decimal MaxBet, int Times)
{
    public bool IsBoosted => Times > 0;

    public string TimesText => string.Create(CultureInfo.InvariantCulture, $"X{Times}");

    /// <summary>The factor by which the server pays levels now; 0 without a booster.</summary>
    public static int BoosterTimes => PlayerDay.FindEvent("Level_Reward_X2")?.Const01 ?? 0;

    public static LevelReward Of(Gs.PlayerUpdInfo update, int times)
    {
        decimal coins = update.CurrLvReward?.LvUpCoins ?? 0;
        decimal miniBet = GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.MiniBet ?? 1;
        update.MapBetValue.TryGetValue(update.BetLength, out ulong highest);
        return new LevelReward(times > 0 ? coins * times : coins, update.CurrLvReward?.LvUpVipPoints ?? 0, highest * miniBet, times);
    }

    /// <summary>Lets the coins fly to the bar, or adds them at once where nothing can fly.</summary>
    public static void Pay(BarTopCommon? bar, CoinCollectSystem? coins, Node start, decimal amount, float seconds, bool glows, bool upFront)
    {
        if (coins.Exists())
        {
            coins.ShowCoin(start.WorldPosition, amount, fMaxHeight: .5f, fTime: seconds, bShowGoldEffect: glows, autoShowUpFront: upFront);
        }
        else if (bar.Exists())
        {
            bar.AddUserMoneyAnimation(amount, seconds);
        }
    }

    /// <summary>A level may open avatars.</summary>
    public static void CheckAvatars()
    {
        if (HotfixManager.JsEnv is not null && GameManager.Instance?.GetPersonalSystem() is { Destroyed: false } personal)
        {
            personal.CheckHaveNewPersonalForLevelUp();
        }
    }
}
