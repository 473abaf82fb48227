namespace Kavora.Client;

/// <summary>What screens of the lobby need when they are shown alone: content, sounds and a player.</summary>
internal static class LobbyStage
{
    /// <summary>The lobby with every machine, some of them locked or still to come.</summary>
    public static Component Lobby(Node node)
    {
        SetUp(node.World);
        var player = PlayerData.Instance;
        if (player.SortedGameIdList.Count == 0)
        {
            AddMachines(player);
        }

        return new LobbyHall(node);
    }

    public static void SetUp(World world)
    {
        if (AddressableSystem.Instance.Exists())
        {
            return;
        }

        var stage = Node.Dormant(world.Scenes.Lasting, "stage");
        _ = new AddressableSystem(stage);
        _ = new SoundSystemCommon(new Node(stage, "sounds"));
        stage.Attach();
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

    private static void AddMachines(PlayerData player)
    {
        int[] order = [1, 42, 11, 7, 6, 8, 12, 15, 21, 2, 5, 3, 16, 13, 10, 4, 9, 14, 22, 18, 24, 17, 23, 20, 25, 30, 26, 27, 32, 31, 33, 35, 36, 38, 39, 41];
        var list = new Ss.SlotSetList();
        foreach (int id in order)
        {
            int place = list.List.Count;
            list.List.Add(new Ss.SlotSet
            {
                ID = id,
                SortID = place + 1,
                Mark = place switch { 1 => (int)Ss.EnumSlotMarkType.SlotMarkHot, 3 => (int)Ss.EnumSlotMarkType.SlotMarkNew, 5 or > 18 => (int)Ss.EnumSlotMarkType.SlotMarkComingSoon, _ => 0 },
                UnlockLV = place is 7 or > 24 ? 60 : 1,
                MiniBet = 1,
                BigWin = "[10]",
                BigWinTime = "[3]",
                JPPay = "{\"JP\":[25,80,600,5000]}",
                FourBetCoins = { "1000", "5000", "17500" },
            });
        }

        player.LvNum = 48;
        player.OnRecvSlotList(list);
    }
}
