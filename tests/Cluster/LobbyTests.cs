using Google.Protobuf;

namespace Kavora.Tests.Cluster;

public class LobbyTests
{
    [Fact]
    public async Task Free_coins_are_paid_once_each_time_as_they_were_announced()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        decimal before = servers.Now.Balance(player.Id);
        var bonus = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoinTemp, GetFreeCoins = "999999999999" };

        string announced = (await player.Ask<Ts.PlayerFreeCoinMap>("/lobby/PLAYER_FREE_COIN_MAP")).Body[bonus.ID].GetFreeCoins;
        var paid = await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", bonus);
        Assert.Equal(announced, paid.TotalCoins);
        Assert.Equal(before + TestPlayer.Coins(paid.TotalCoins), servers.Now.Balance(player.Id));

        // The client adds them itself when they have flown there; a balance that came along would count them twice.
        Assert.DoesNotContain(paid.PopList, entry => entry.Command == Ts.EnumRequestCmd.CommandSendPlayerInfo);

        Assert.Equal(Cs.EnumErrorCode.DataVerifyFailed, await player.AskInVain("/lobby/GET_FREE_COIN", bonus));

        // A client's clock may have it ready a moment before the server's.
        servers.Clock.Now += TimeSpan.FromSeconds(paid.RemainCDSec - 1);
        await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", bonus);
    }

    [Fact]
    public async Task No_game_after_a_longer_wait_pays_less_than_the_box_and_the_shop_sells_more()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(1);
        await player.Spin(1, bet: 6);
        decimal box = 0;
        for (int day = 0; day < 5; day++)
        {
            // The multiplier grows meanwhile.
            servers.Clock.Now += TimeSpan.FromDays(1);
            box = await Fetch(Ts.EnumFreeCoinID.FreeCoin3Hour);
            servers.Now.Draws.Force("ball", "0");
            Assert.InRange(await Fetch(Ts.EnumFreeCoinID.FreeCoinJpballFree), box, decimal.MaxValue);
        }

        servers.Now.Draws.Force("roulette", "0");
        Assert.InRange(await Fetch(Ts.EnumFreeCoinID.FreeCoinTrinomenFree), box, decimal.MaxValue);
        var shop = await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST");
        Assert.All(shop.ShopBuyCoin.List, package => Assert.InRange(TestPlayer.Coins(package.BuyCoins), box, decimal.MaxValue));

        async Task<decimal> Fetch(Ts.EnumFreeCoinID bonus) =>
            TestPlayer.Coins((await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", new Ts.PlayerFreeCoin { ID = (uint)bonus })).TotalCoins);
    }

    [Fact]
    public async Task Three_ball_games_open_the_roulette()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var roulette = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoinTrinomenFree };
        for (int game = 0; game < 3; game++)
        {
            Assert.Equal(Cs.EnumErrorCode.DataVerifyFailed, await player.AskInVain("/lobby/GET_FREE_COIN", roulette));
            var ball = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoinJpballFree };
            servers.Clock.Now += TimeSpan.FromDays(1);
            Assert.NotNull((await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", ball)).JbPremium);
        }

        // The small wheel's second slice carries a key, the medium wheel's first does not.
        servers.Now.Draws.Force("roulette", "1");
        servers.Now.Draws.Force("roulette", "0");
        var result = await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", roulette);
        Assert.Equal([2, 1], result.TrnWheel.WheelRound[0].Wheels.Take(2).Select(wheel => wheel.Cells[wheel.HitCellIndex].Prizes.Count));
        Assert.Equal(2 + 3, result.Multiplier);

        // With two pointers on neighbouring slices, and a key needed on the first two wheels.
        var bought = (await player.Ask<Ts.PlayerFreeCoinMap>("/lobby/PLAYER_FREE_COIN_MAP")).Body[(uint)Ts.EnumFreeCoinID.FreeCoinTrinomenPremium];
        Assert.Equal(TestPlayer.Coins(bought.BaseCoins) * (3 + 13 + 110), TestPlayer.Coins(result.TrnWheel.HighestPrizeCoins));
    }

    [Fact]
    public async Task Medals_lead_to_levels_that_pay_once_what_they_show_and_the_VIP_event_opens_the_premium_row()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        Assert.Equal(Cs.EnumErrorCode.MissionMedalCollectLvFailed, await player.AskInVain("/lobby/COLLECT_MINI_GAME", Reward(1, false)));
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "10");
        foreach (int place in (int[])[0, 1])
        {
            servers.Now.Draws.Force("mission");
            await visitor.PlayRound();
            var mission = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[place];
            await player.Ask<Ts.MissionCollectResponse>("/lobby/MISSION_COLLECT", new Ts.MissionCollectRequest { MissionID = mission.MissionID });
        }

        var track = (await player.Ask<Ts.MiniGameInfo>("/lobby/GET_MINI_GAME_INFO")).MissionMedalInfo;
        Assert.Equal((2u, 0u), (track.CurrLv, track.CurrLvMedalNow));
        decimal before = servers.Now.Balance(player.Id);
        await player.Ask<Ts.MiniGameInfo>("/lobby/COLLECT_MINI_GAME", Reward(2, false));
        Assert.Equal(Cs.EnumErrorCode.MissionMedalCollectReceived, await player.AskInVain("/lobby/COLLECT_MINI_GAME", Reward(2, false)));
        Assert.Equal(Cs.EnumErrorCode.MissionMedalCollectLvFailed, await player.AskInVain("/lobby/COLLECT_MINI_GAME", Reward(3, false)));
        Assert.Equal(Cs.EnumErrorCode.MissionMedalCollectPremiumFail, await player.AskInVain("/lobby/COLLECT_MINI_GAME", Reward(2, true)));

        Ts.VipInfo vip = new();
        for (int day = 0; day < 7 && vip.EventLv == 0; day++)
        {
            servers.Clock.Now += TimeSpan.FromDays(1);
            await player.Ask<Ts.BatchPopListResponse>("/lobby/NEW_DAY");
            vip = await player.Ask<Ts.VipInfo>("/lobby/GET_VIP_INFO");
        }

        Assert.Equal((1u, 2u, false), (vip.Lv, vip.EventLv, vip.LvUp));
        await player.Ask<Ts.MiniGameInfo>("/lobby/COLLECT_MINI_GAME", Reward(2, true));
        Assert.Equal(before + TestPlayer.Coins(track.LvRegularStrMap[2]) + TestPlayer.Coins(track.LvPremiumStrMap[2]), servers.Now.Balance(player.Id));

        // Rewards grow with the player; what was collected keeps its amount.
        servers.Now.Draws.Force("level", "60");
        await visitor.PlayRound();
        var later = (await player.Ask<Ts.MiniGameInfo>("/lobby/GET_MINI_GAME_INFO")).MissionMedalInfo;
        Assert.Equal((track.LvRegularStrMap[2], track.LvPremiumStrMap[2]), (later.LvRegularStrMap[2], later.LvPremiumStrMap[2]));
        Assert.NotEqual(track.LvRegularStrMap[3], later.LvRegularStrMap[3]);

        static Ts.MiniGameCollectRequest Reward(uint level, bool isPremium) => new() { Args = { ["level"] = level, ["premium"] = isPremium ? 1u : 0 } };
    }

    [Fact]
    public async Task An_order_is_served_once_whatever_the_receipts_say()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var package = (await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST")).ShopBuyCoin.List[0];
        decimal before = servers.Now.Balance(player.Id);
        var wanted = new Ts.PlayerOrderShopItem { ShopType = Ts.EnumIAPShopType.IapShopTrinomen, PackageID = package.ID, PackageName = package.PackageName };
        Assert.Equal(Cs.EnumErrorCode.IapError, await player.AskInVain("/lobby/ORDER_SHOP_ITEM", wanted));
        wanted.ShopType = Ts.EnumIAPShopType.IapShopBuyCoin;
        var order = await player.Ask<Ts.OrderShopItemResponse>("/lobby/ORDER_SHOP_ITEM", wanted);
        string number = order.ShopItemSN.ToString(System.Globalization.CultureInfo.InvariantCulture);
        var receipts = new (string Transaction, string Order, Ts.EnumIAPResult Result)[]
        {
            ("t1", "77", Ts.EnumIAPResult.IapResultVerifyFail),
            ("t1", number, Ts.EnumIAPResult.IapResultOk),
            ("t1", number, Ts.EnumIAPResult.IapResultDuplicated),
            ("t2", number, Ts.EnumIAPResult.IapResultVerifyFail),
        };
        foreach (var (transaction, payload, result) in receipts)
        {
            var receipt = new Ts.PlayerIAPReceipt { TransactionID = transaction, Payload = payload };
            var answer = await player.Ask<Ts.PlayerIAPResult>("/lobby/BUY_IAP", receipt);
            string product = result == Ts.EnumIAPResult.IapResultOk ? package.PackageName : "";
            Assert.Equal((result, product), (answer.IAPResult, answer.Details.Single().ProductID));
        }

        Assert.Equal(before + TestPlayer.Coins(package.BuyCoins), servers.Now.Balance(player.Id));
    }

    /// <summary>On a Sunday the VIP event raises what a purchase brings. The shop stands open over midnight, or the receipt comes only after a new sign-in.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_purchase_brings_what_was_shown_before_midnight(bool isOrdered)
    {
        await using var servers = new TestServers();
        servers.Clock.Now = new(2026, 3, 8, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        await Pay(player, await Order());
        var shown = await Best(player);
        string? order = isOrdered ? await Order() : null;
        servers.Clock.Now += TimeSpan.FromDays(1);
        using var back = isOrdered ? await TestPlayer.SignIn(servers.Now) : null;
        if (back is not null)
        {
            await back.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        }

        var buyer = back ?? player;
        var (coins, points) = (servers.Now.Balance(player.Id), await Points());
        await Pay(buyer, order ?? await Order());
        Assert.Equal((TestPlayer.Coins(shown.BuyCoins), shown.IncreaseVipPoints), (servers.Now.Balance(player.Id) - coins, await Points() - points));

        await buyer.Ask<Ts.BatchPopListResponse>("/lobby/NEW_DAY");
        Assert.Equal((0u, 50u), (shown.CouponRate, (await Best(buyer)).CouponRate));

        static async Task<Ts.ShopBuyCoin> Best(TestPlayer player) => (await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST")).ShopBuyCoin.List[^1];

        async Task<string> Order()
        {
            var package = new Ts.PlayerOrderShopItem { ShopType = Ts.EnumIAPShopType.IapShopBuyCoin, PackageID = 19999, PackageName = "coins_9999" };
            return $"{(await player.Ask<Ts.OrderShopItemResponse>("/lobby/ORDER_SHOP_ITEM", package)).ShopItemSN}";
        }

        static Task Pay(TestPlayer player, string order) =>
            player.Ask<Ts.PlayerIAPResult>("/lobby/BUY_IAP", new Ts.PlayerIAPReceipt { TransactionID = order, Payload = order });

        async Task<ulong> Points() => (await (back ?? player).Ask<Ts.VipInfo>("/lobby/GET_VIP_INFO")).Points;
    }

    /// <summary>On Thursdays medals count twice.</summary>
    [Theory]
    [InlineData(4, 10)]
    [InlineData(5, 20)]
    public async Task A_mission_that_nobody_collected_brings_the_medals_of_its_own_day(int dayOfMarch, uint medals)
    {
        await using var servers = new TestServers();
        servers.Clock.Now = new(2026, 3, dayOfMarch, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "10");
        servers.Now.Draws.Force("mission");
        await visitor.PlayRound();
        servers.Clock.Now += TimeSpan.FromDays(1);
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        var track = (await player.Ask<Ts.MiniGameInfo>("/lobby/GET_MINI_GAME_INFO")).MissionMedalInfo;
        Assert.Equal(medals, ((track.CurrLv - 1) * track.CurrLvMedalMax) + track.CurrLvMedalNow);
    }

    /// <summary>On a reel of its own, on a coin of a respin, and on a wheel.</summary>
    [Theory]
    [InlineData(1, "jackpot=1")]
    [InlineData(5, "respin=1 coin=2 land=0 land=0 land=0")]
    [InlineData(25, "wheel=1 slice=0")]
    public async Task A_jackpot_is_told_as_one_wherever_it_was_won(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(machine);
        await visitor.Enter(player);
        Array.ForEach(draws.Split(' '), draw => servers.Now.Draws.Force(draw.Split('=')[0], draw.Split('=')[1]));
        await visitor.PlayRound();

        var news = player.Open<Ts.Broadcast>(visitor.Pushed.Single(entry => entry.Command == Ts.EnumRequestCmd.CommandBroadcast));
        Assert.Equal(Ts.BonusType.Jackpot, news.Type);
        Assert.InRange(TestPlayer.Coins(news.Bonus), 10 * visitor.Bet, visitor.Won);
    }

    [Fact]
    public async Task Playing_fills_missions_and_the_album()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("stamp");
        var pushed = new List<Ts.Request>();
        Ts.MissionData mission;
        do
        {
            await visitor.PlayRound();
            pushed.AddRange(visitor.Pushed);
            mission = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[0];
        }
        while (mission.Status != Ts.EnumMissionStatus.MissionCollect);

        Assert.Contains(pushed, entry => entry.Command == Ts.EnumRequestCmd.CommandSendMissionList);
        decimal before = servers.Now.Balance(player.Id);
        var request = new Ts.MissionCollectRequest { MissionID = mission.MissionID };
        var reward = await player.Ask<Ts.MissionCollectResponse>("/lobby/MISSION_COLLECT", request);
        Assert.Equal(before + TestPlayer.Coins(reward.RewardCoin), servers.Now.Balance(player.Id));
        Assert.Equal(Ts.EnumMissionStatus.MissionActive, reward.MissionList.List[1].Status);
        Assert.Equal(Cs.EnumErrorCode.MissionStatusUnexpected, await player.AskInVain("/lobby/MISSION_COLLECT", request));

        int found = pushed.Where(entry => entry.Command == Ts.EnumRequestCmd.CommandSendStampGain)
            .Sum(entry => player.Open<Ts.StampHistory>(entry).Records.Count);
        var album = await player.Ask<Ts.StampYear>("/lobby/GET_STAMP_LIST");
        Assert.NotEqual(0, found);
        Assert.Equal(found, album.Seasons[0].Sets.Sum(set => set.Stamps.Sum(stamp => stamp.Amount)));
        Assert.Equal(36, album.Seasons[0].TotalStamps);

        // A higher level makes a mission worth more, also while the one before it waits to be collected. The list says so at once.
        servers.Now.Draws.Force("mission");
        await visitor.PlayRound();
        string promised = await LastReward();
        servers.Now.Draws.Force("level", "30");
        await visitor.PlayRound();
        Assert.NotEqual(promised, await LastReward());

        async Task<string> LastReward() => (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[2].Rewards;
    }

    [Fact]
    public async Task A_finished_mission_that_nobody_collects_is_paid_when_its_day_is_over()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "10");
        servers.Now.Draws.Force("mission");
        await visitor.PlayRound();
        var mission = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[0];
        Assert.Equal(Ts.EnumMissionStatus.MissionCollect, mission.Status);
        decimal before = servers.Now.Balance(player.Id);
        servers.Clock.Now += TimeSpan.FromDays(1);
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        Assert.Contains($"\"{servers.Now.Balance(player.Id) - before:0}\"", mission.Rewards, StringComparison.Ordinal);
    }

    [Fact]
    public async Task A_full_book_and_lucky_spins_pay_once()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "10");
        await visitor.PlayRound();
        var told = player.Open<Ts.StampYear>(visitor.Pushed.Last(entry => entry.Command == Ts.EnumRequestCmd.CommandSendStampList));
        foreach (int stamp in Enumerable.Range(0, 12).Append(11))
        {
            servers.Now.Draws.Force("stamp");
            servers.Now.Draws.Force("stamp-kind", $"{stamp}");
            await visitor.PlayRound();
        }

        var season = (await player.Ask<Ts.StampYear>("/lobby/GET_STAMP_LIST")).Seasons[0];
        Assert.Equal(told.Seasons[0].Sets[0].Reward, season.Sets[0].Reward);
        decimal before = servers.Now.Balance(player.Id);
        var book = new Ts.StampCollectRequest { Year = season.Year, Season = season.Season, Set = 1 };
        await player.Ask<Ts.StampCollectResponse>("/lobby/STAMP_SET_COLLECT", book);
        Assert.Equal(before += TestPlayer.Coins(season.Sets[0].Reward), servers.Now.Balance(player.Id));
        foreach (int set in (int[])[0, 1, 2, 9, -1])
        {
            book.Set = set;
            await player.AskInVain("/lobby/STAMP_SET_COLLECT", book);
        }

        var entry = await player.Ask<Ts.LuckySpinEntryAck>("/lobby/LUCKY_SPIN_ENTRY");
        Assert.Equal(2, entry.Status.Spins);
        foreach (int hit in (int[])[3, 4])
        {
            servers.Now.Draws.Force("lucky", $"{hit}");
            Assert.Equal(hit, (await player.Ask<Ts.LuckySpinAck>("/lobby/LUCKY_SPIN", requestId: $"spin{hit}")).Hit);
            Assert.Equal(hit, (await player.Ask<Ts.LuckySpinAck>("/lobby/LUCKY_SPIN", requestId: $"spin{hit}")).Hit);
        }

        await player.AskInVain("/lobby/LUCKY_SPIN", new Ts.Request());
        var won = await player.Ask<Ts.LuckySpinCollectAck>("/lobby/LUCKY_SPIN_COLLECT");
        Assert.Equal(before + TestPlayer.Coins(entry.Cells[3].Value), servers.Now.Balance(player.Id));
        Assert.Equal(("lucky", 5), (Assert.Single(won.Packs).OpenPack, won.Packs[0].Records.Count));
        Assert.Empty((await player.Ask<Ts.LuckySpinCollectAck>("/lobby/LUCKY_SPIN_COLLECT")).Packs);
        Assert.Equal(TestPlayer.Coins(won.PlayerCoins), servers.Now.Balance(player.Id));
    }

    [Theory]
    [InlineData(false, "box", 1)]
    [InlineData(true, "pack", 3)]
    [InlineData(true, "pack", 5)]
    [InlineData(true, "pack", 6)]
    public async Task The_weeks_prizes_are_paid_once_and_told_beside_the_balance_before(bool isFinal, string draw, int prize)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "10");
        servers.Now.Draws.Force("mission");
        servers.Now.Draws.Force("points", "1000");
        servers.Now.Draws.Force(draw, prize.ToString(System.Globalization.CultureInfo.InvariantCulture));
        await visitor.PlayRound();
        var missions = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission;
        await player.Ask<Ts.MissionCollectResponse>("/lobby/MISSION_COLLECT", new Ts.MissionCollectRequest { MissionID = missions.List[0].MissionID });

        decimal before = servers.Now.Balance(player.Id);
        var request = new Ts.WeeklyMissionCollectRequest { MissionId = missions.WeeklyMission.Id, Final = isFinal };
        var answer = await player.Ask<Ts.WeeklyMissionCollectResponse>("/lobby/WEEKLY_MISSION_COLLECT", request);
        var won = answer.Rewards[answer.Hit];
        Assert.Equal((prize, before), (answer.Hit, TestPlayer.Coins(answer.PlayerCoin)));
        Assert.Equal(before + TestPlayer.Coins((won.FreeCoin ?? won.Trinomen)?.TotalCoins ?? won.Coin), servers.Now.Balance(player.Id));
        Assert.Equal(Cs.EnumErrorCode.MissionStatusUnexpected, await player.AskInVain("/lobby/WEEKLY_MISSION_COLLECT", request));
    }

    [Fact]
    public async Task What_was_reached_and_not_collected_comes_with_the_next_entry()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "10");
        servers.Now.Draws.Force("mission");
        servers.Now.Draws.Force("points", "1000");
        await visitor.PlayRound();
        var mission = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[0];
        decimal before = servers.Now.Balance(player.Id);

        // Its points open the week's prizes, which nobody takes either.
        servers.Clock.Now += TimeSpan.FromDays(8);
        using var back = await TestPlayer.SignIn(servers.Now);
        servers.Now.Draws.Force("box", "1");
        servers.Now.Draws.Force("pack", "3");
        var entry = await back.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        decimal coins = TestPlayer.Coins(mission.Rewards.Split('"')[7]);
        Assert.InRange(servers.Now.Balance(back.Id), before + coins + 1, decimal.MaxValue);
        Assert.Equal(TestPlayer.Coins(entry.Player.Coins), servers.Now.Balance(back.Id));
        Assert.Empty(servers.Now.Draws.Waiting);
        Assert.Equal(entry.Player.Coins, (await back.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Player.Coins);
    }

    [Theory]
    [InlineData(Ts.enumThirdPartyType.ThirdPartyNone)]
    [InlineData(Ts.enumThirdPartyType.ThirdPartyFb)]
    [InlineData(Ts.enumThirdPartyType.ThirdPartyApple)]
    public async Task A_deletion_is_called_off_by_coming_back_and_done_after_its_days(Ts.enumThirdPartyType kind)
    {
        await using var servers = new TestServers();
        var ask = new Ts.CustomControlRequest { Body = { ["SelfDelete.Set"] = "DeleteAccount" } };
        using var player = await TestPlayer.Start(servers.Now, "device");
        await player.Send("/lobby/BIND_THIRD_PARTY", new Ts.LoginRequest { ThirdParty = kind, ThirdPartyID = "ann", ThirdPartyToken = "secret" }.ToByteArray());
        var confirmed = await player.Ask<Ts.CustomControlResult>("/lobby/CUSTOM_CONTROL", ask);
        Assert.Equal(player.Id, player.Open<Ts.PlayerSelfDelete>(confirmed.PopList[0]).PlayerId);

        servers.Clock.Now += TimeSpan.FromDays(6);
        using var back = await TestPlayer.Start(servers.Now, "device");
        Assert.Equal(player.Id, back.Id);
        Assert.True((await back.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER")).PlayerSelfDeleteInfo.IsCancelSelfDelete);

        await back.Ask<Ts.CustomControlResult>("/lobby/CUSTOM_CONTROL", ask);
        servers.Clock.Now += TimeSpan.FromDays(8);
        using var stranger = await TestPlayer.Start(servers.Now, "device");
        Assert.NotEmpty(stranger.Id);
        Assert.NotEqual(player.Id, stranger.Id);
    }
}
