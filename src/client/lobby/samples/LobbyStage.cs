/*
 * Sets up the world's content and sound systems and fills the shared player and game data with
 * sample values. SetUp does it once: a content system that exists already ends it at once, so
 * samples may call it freely. The free coins come last and go through the same FetchFreeCoinMap
 * call as one whole map.
 */
namespace Kavora.Client;

/// <summary>What screens of the lobby need when they are shown alone: content, sounds and a player.</summary>
internal static class LobbyStage
{
    public static void SetUp(World world)
    {
        if (AddressableSystem.Instance.Exists())
        {
            return;
        }

        // Both systems are put on a dormant node and it is attached afterwards, so that neither
        // joins the scene before the other is there.
        var stage = Node.Dormant(world.Scenes.Lasting, "stage");
        _ = new AddressableSystem(stage);
        _ = new SoundSystemCommon(new Node(stage, "sounds"));
        stage.Attach();
        // Any device language but traditional Chinese gives English.
        LanguageManager.CurrentLanguage = world.Device.Language == "ChineseTraditional" ? Language.TW : Language.EN;
        var player = PlayerData.Instance;
        player.SerialNumber = 48217730;
        player.MoneyNum = 12_345_678;
        player.currentLvExpNum = 640;
        player.currentLvMaxExpNum = 1000;
        player.playerLevelNext = new Ts.PlayerLevel { LvUpGetCoins = 250_000 };
        AddFreeCoins();
    }

    /// <summary>Of each kind, some ready and some not.</summary>
    private static void AddFreeCoins()
    {
        var data = GameData.Instance;
        data.mulitplier = new Ts.Multiplier { MulLv = 2, Exp = 6, LvUpNeed = 10, Mul = 2 };
        PlayerData.Instance.playerMapInfo = new Ts.PlayerMapInfo { Body = { ["VivedadAzuvPlayTimes"] = "2" } };
        var map = new Ts.PlayerFreeCoinMap();
        // The middle number is the wait in seconds: 0 is ready now, 754 is 12 minutes 34 seconds,
        // 86400 a whole day.
        foreach (var (id, seconds, coins) in ((Ts.EnumFreeCoinID, ulong, int)[])
        [
            (Ts.EnumFreeCoinID.FreeCoin3Hour, 0, 1_200_000),
            (Ts.EnumFreeCoinID.FreeCoinTemp, 754, 200_000),
            (Ts.EnumFreeCoinID.FreeCoinJpballFree, 0, 400_000),
            (Ts.EnumFreeCoinID.FreeCoinJpballPremium, 0, 4_000_000),
            (Ts.EnumFreeCoinID.FreeCoinTrinomenFree, 86400, 400_000),
            (Ts.EnumFreeCoinID.FreeCoinTrinomenPremium, 0, 4_000_000),
        ])
        {
            string text = coins.ToString(System.Globalization.CultureInfo.InvariantCulture);
            map.Body[(uint)id] = new Ts.PlayerFreeCoin { ID = (uint)id, RemainCDSec = seconds, BaseCoins = text, GetFreeCoins = text };
        }

        data.FetchFreeCoinMap(map);
    }
}
