/*
 * Follows missions from the round that finishes them to the coins, points and medals they bring,
 * by the day, by the week and along the medal track. Most tests let FinishMission complete the
 * first mission with forced draws, collect it or let its day pass, and then compare the balance
 * with what was shown before. Forced draws wait until the servers ask for them, so one set early
 * may serve a much later request. Dates matter: weekdays change the amounts, and a lobby request
 * after the clock has moved settles what was left.
 */
namespace Kavora.Tests.Cluster;

public class MissionTests
{
    [Fact]
    public async Task Playing_fills_missions_and_the_album()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        // At least one stamp has to turn up, or the comparison with the album would be one of
        // zeros.
        servers.Now.Draws.Force("stamp");
        var pushed = new List<Ts.Request>();
        Ts.MissionData mission;
        do
        {
            await visitor.PlayRound();
            // What was pushed is gathered round by round, since the stamps of all rounds are added
            // up later.
            pushed.AddRange(visitor.Pushed);
            // The mission is read anew after each round, because the object from an earlier reply
            // does not change.
            mission = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[0];
        }
        while (mission.Status != Ts.EnumMissionStatus.MissionCollect);

        Assert.Contains(pushed, entry => entry.Command == Ts.EnumRequestCmd.CommandSendMissionList);
        decimal before = servers.Now.Balance(player.Id);
        var request = new Ts.MissionCollectRequest { MissionID = mission.MissionID };
        var reward = await player.Ask<Ts.MissionCollectResponse>("/lobby/MISSION_COLLECT", request);
        Assert.Equal(before + TestPlayer.Coins(reward.RewardCoin), servers.Now.Balance(player.Id));
        // Collecting the first mission starts the second, and a second request for the first is
        // refused.
        Assert.Equal(Ts.EnumMissionStatus.MissionActive, reward.MissionList.List[1].Status);
        Assert.Equal(Cs.EnumErrorCode.MissionStatusUnexpected, await player.AskInVain("/lobby/MISSION_COLLECT", request));

        int found = pushed.Where(entry => entry.Command == Ts.EnumRequestCmd.CommandSendStampGain)
            .Sum(entry => player.Open<Ts.StampHistory>(entry).Records.Count);
        var album = await player.Ask<Ts.StampYear>("/lobby/GET_STAMP_LIST");
        Assert.NotEqual(0, found);
        // The album counts duplicates in Amount, so its sum has to match each stamp told, not just
        // the different ones.
        Assert.Equal(found, album.Seasons[0].Sets.Sum(set => set.Stamps.Sum(stamp => stamp.Amount)));
        Assert.Equal(36, album.Seasons[0].TotalStamps);

        // A higher level makes a mission worth more, also while the one before it waits to be collected. The list says so at once.
        servers.Now.Draws.Force("mission");
        // This round finishes the second mission, which stays uncollected while the level rises.
        // The third one's reward is read before and after.
        await visitor.PlayRound();
        string promised = await LastReward();
        servers.Now.Draws.Force("level", "30");
        await visitor.PlayRound();
        Assert.NotEqual(promised, await LastReward());

        async Task<string> LastReward() => (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[2].Rewards;
    }

    [Fact]
    public async Task A_mission_pays_for_the_highest_bets_of_its_day()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(999);
        // The forced level is used by the opening spin at bet 1, ahead of the twenty spins at bet
        // 6.
        servers.Force("level=10");
        // 41 of the 61 spins are at bet 1, among them the last 40. An average or the latest bet
        // would give a smaller reward than the twenty high ones.
        foreach (int bet in (int[])[1, .. Enumerable.Repeat(6, 20), .. Enumerable.Repeat(1, 40)])
        {
            await player.Spin(999, bet: bet);
        }

        var missions = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission;
        // The quotation marks belong to the search: without them 50000000 or 15000000 would match
        // as well.
        Assert.Contains("\"5000000\"", missions.List[2].Rewards, StringComparison.Ordinal);
    }

    [Fact]
    public async Task A_week_ends_with_its_sunday_on_the_servers_calendar()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var week = (await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER")).Mission.WeeklyMission;
        // 8 March 2026 is a Sunday, so the week ends with the midnight that begins the Monday,
        // 04:00 in UTC. The comparison is between moments, so the different offsets of the two
        // values do not matter.
        Assert.Equal(new DateTimeOffset(2026, 3, 9, 0, 0, 0, TimeSpan.FromHours(-4)), DateTimeOffset.FromUnixTimeSeconds(week.ExpiresAt));
    }

    /// <summary>Its first prize is taken, or paid when the clock is ahead. The points of the other week wait as well.</summary>
    [Theory]
    [InlineData(true, 7)]
    [InlineData(false, 14)]
    public async Task A_week_goes_on_after_a_clock_that_was_ahead_and_pays_each_prize_once(bool isTaken, int days)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        // 500 points are enough for the first prize of the week.
        var week = await Earn(500);
        var prize = new Ts.WeeklyMissionCollectRequest { MissionId = week.Id };
        if (isTaken)
        {
            await player.Ask<Ts.WeeklyMissionCollectResponse>("/lobby/WEEKLY_MISSION_COLLECT", prize);
        }

        // The jump leads into another week, whose points start at 0. A prize that was not taken is
        // paid on the way, so it is complete in both cases.
        servers.Clock.Now += TimeSpan.FromDays(days);
        Assert.Equal(0, (await Week()).Point);
        var other = await Earn(40);
        // Taken after everything has been paid, this balance has to survive both further jumps of
        // the clock.
        decimal paid = servers.Now.Balance(player.Id);
        servers.Clock.Now -= TimeSpan.FromDays(days);
        // The week was read before its prize was paid. With this one state changed, the whole
        // message has to equal what the servers kept, points included.
        week.StateMid = Ts.EnumMissionStatus.MissionComplete;
        Assert.Equal(week, await Week());
        Assert.Equal(Cs.EnumErrorCode.MissionStatusUnexpected, await player.AskInVain("/lobby/WEEKLY_MISSION_COLLECT", prize));
        // Going ahead again finds the other week with its own 40 points, not a new one.
        servers.Clock.Now += TimeSpan.FromDays(days);
        Assert.Equal(other, await Week());
        Assert.Equal(paid, servers.Now.Balance(player.Id));

        async Task<Ts.WeeklyMission> Earn(int points)
        {
            await FinishMission(servers, player);
            // The points are drawn when the mission is collected, so they are forced just before
            // that.
            servers.Force($"points={points}");
            var missions = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission;
            // The lookup goes by status, since only a finished mission can be collected.
            var mission = missions.List.First(mission => mission.Status == Ts.EnumMissionStatus.MissionCollect);
            return (await player.Ask<Ts.MissionCollectResponse>("/lobby/MISSION_COLLECT", new Ts.MissionCollectRequest { MissionID = mission.MissionID }))
                .MissionList.WeeklyMission;
        }

        async Task<Ts.WeeklyMission> Week() => (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.WeeklyMission;
    }

    /// <summary>On a Monday the shop gives more, and so it does with a higher VIP level.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    public async Task The_weeks_packs_bring_what_the_shop_sells_for_their_price(int dayOfMarch)
    {
        await using var servers = new TestServers();
        // 2 March 2026 is a Monday and 5 March a Thursday, which gives one day with the shop's
        // extra and one without. The clock is set before the sign-in.
        servers.Clock.Now = new(2026, 3, dayOfMarch, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        // The points wait through the round and are used when the mission is collected; 1000 open
        // both prizes of the week.
        servers.Force("points=1000");
        await FinishMission(servers, player);
        var missions = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission;
        await player.Ask<Ts.MissionCollectResponse>("/lobby/MISSION_COLLECT", new Ts.MissionCollectRequest { MissionID = missions.List[0].MissionID });
        // The purchase comes before the price list is read, so shop and packs are both measured at
        // the VIP level it leads to.
        await player.Pay(await player.Order(Ts.EnumIAPShopType.IapShopBuyCoin, 19999, "coins_9999"));
        // The list is keyed by price in cents. Two rows with the same price would make
        // ToDictionary throw.
        var sold = (await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST")).ShopBuyCoin.List.ToDictionary(row => row.Price, row => row.BuyCoins);
        foreach (bool isFinal in (bool[])[false, true])
        {
            var request = new Ts.WeeklyMissionCollectRequest { MissionId = missions.WeeklyMission.Id, Final = isFinal };
            var packs = (await player.Ask<Ts.WeeklyMissionCollectResponse>("/lobby/WEEKLY_MISSION_COLLECT", request)).Rewards
                .Where(reward => reward.Type == "coin_pack" && reward.Worth != "0.99");
            // Worth is in dollars: 4.99 becomes 499 and looks up the row of that price. A pack
            // without such a row fails with a missing key.
            Assert.All(packs, pack => Assert.Equal(sold[(uint)(100 * TestPlayer.Coins(pack.Worth))], pack.Coin));
        }
    }

    [Fact]
    public async Task A_finished_mission_that_nobody_collects_is_paid_when_its_day_is_over()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await FinishMission(servers, player);
        // The mission is kept from before the change of day, because the list then belongs to the
        // new day and no longer shows this reward.
        var mission = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[0];
        Assert.Equal(Ts.EnumMissionStatus.MissionCollect, mission.Status);
        decimal before = servers.Now.Balance(player.Id);
        servers.Clock.Now += TimeSpan.FromDays(1);
        // The first request after midnight pays the mission. The second must add nothing: a reward
        // of 5000 paid twice would give 10000, which the text of the reward does not hold.
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        // The format writes the difference without separators or decimals, as the reward text has
        // it between its quotation marks.
        Assert.Contains($"\"{servers.Now.Balance(player.Id) - before:0}\"", mission.Rewards, StringComparison.Ordinal);
    }

    /// <summary>On Thursdays medals count twice.</summary>
    [Theory]
    [InlineData(4, 10)]
    [InlineData(5, 20)]
    public async Task A_mission_that_nobody_collected_brings_the_medals_of_its_own_day(int dayOfMarch, uint medals)
    {
        await using var servers = new TestServers();
        // 4 March 2026 is a Wednesday and 5 March a Thursday. Each mission is settled a day later,
        // so Wednesday's is paid on the Thursday and must still bring 10, while Thursday's brings
        // 20 on the Friday.
        servers.Clock.Now = new(2026, 3, dayOfMarch, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        await FinishMission(servers, player);
        servers.Clock.Now += TimeSpan.FromDays(1);
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        var track = (await player.Ask<Ts.MiniGameInfo>("/lobby/GET_MINI_GAME_INFO")).MissionMedalInfo;
        // The track shows only the level and the medals within it. The total counts each level
        // passed with the length of the current one.
        Assert.Equal(medals, ((track.CurrLv - 1) * track.CurrLvMedalMax) + track.CurrLvMedalNow);
    }

    [Fact]
    public async Task Medals_lead_to_levels_that_pay_once_what_they_show_and_the_VIP_event_opens_the_premium_row()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        // Before any medal has been earned even level 1 cannot be collected.
        Assert.Equal(Cs.EnumErrorCode.MissionMedalCollectLvFailed, await player.AskInVain("/lobby/COLLECT_MINI_GAME", Reward(1, false)));
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "10");
        // Each round finishes the mission that is active, so the first has to be collected before
        // the second can be played for.
        foreach (int place in (int[])[0, 1])
        {
            servers.Now.Draws.Force("mission");
            await visitor.PlayRound();
            var mission = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[place];
            await player.Ask<Ts.MissionCollectResponse>("/lobby/MISSION_COLLECT", new Ts.MissionCollectRequest { MissionID = mission.MissionID });
        }

        var track = (await player.Ask<Ts.MiniGameInfo>("/lobby/GET_MINI_GAME_INFO")).MissionMedalInfo;
        Assert.Equal((2u, 0u), (track.CurrLv, track.CurrLvMedalNow));
        // No coins but those of level 2 may arrive from here to the premium reward, the new days
        // included.
        decimal before = servers.Now.Balance(player.Id);
        await player.Ask<Ts.MiniGameInfo>("/lobby/COLLECT_MINI_GAME", Reward(2, false));
        // Three different refusals: already collected, not reached yet, and a premium row that is
        // still closed.
        Assert.Equal(Cs.EnumErrorCode.MissionMedalCollectReceived, await player.AskInVain("/lobby/COLLECT_MINI_GAME", Reward(2, false)));
        Assert.Equal(Cs.EnumErrorCode.MissionMedalCollectLvFailed, await player.AskInVain("/lobby/COLLECT_MINI_GAME", Reward(3, false)));
        Assert.Equal(Cs.EnumErrorCode.MissionMedalCollectPremiumFail, await player.AskInVain("/lobby/COLLECT_MINI_GAME", Reward(2, true)));

        Ts.VipInfo vip = new();
        // Daily visits raise the VIP event level. The loop stops at the first rise, and after
        // seven days at the latest, so a missing event fails the check below instead of running
        // on.
        for (int day = 0; day < 7 && vip.EventLv == 0; day++)
        {
            servers.Clock.Now += TimeSpan.FromDays(1);
            await player.Ask<Ts.BatchPopListResponse>("/lobby/NEW_DAY");
            vip = await player.Ask<Ts.VipInfo>("/lobby/GET_VIP_INFO");
        }

        Assert.Equal((1u, 2u, false), (vip.Lv, vip.EventLv, vip.LvUp));
        await player.Ask<Ts.MiniGameInfo>("/lobby/COLLECT_MINI_GAME", Reward(2, true));
        // The amounts come from the track read before anything was collected, so the payment has
        // to match what was shown then.
        Assert.Equal(before + TestPlayer.Coins(track.LvRegularStrMap[2]) + TestPlayer.Coins(track.LvPremiumStrMap[2]), servers.Now.Balance(player.Id));

        // Rewards grow with the player; what was collected keeps its amount.
        servers.Now.Draws.Force("level", "60");
        await visitor.PlayRound();
        var later = (await player.Ask<Ts.MiniGameInfo>("/lobby/GET_MINI_GAME_INFO")).MissionMedalInfo;
        Assert.Equal((track.LvRegularStrMap[2], track.LvPremiumStrMap[2]), (later.LvRegularStrMap[2], later.LvPremiumStrMap[2]));
        // Level 3 has not been collected and follows the new player level, which proves that the
        // level did change the rewards.
        Assert.NotEqual(track.LvRegularStrMap[3], later.LvRegularStrMap[3]);

        // The premium flag travels as a number, 1 or 0, like the level.
        static Ts.MiniGameCollectRequest Reward(uint level, bool isPremium) => new() { Args = { ["level"] = level, ["premium"] = isPremium ? 1u : 0 } };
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
        // Both draws are set at once and used at different times: the points with the mission, the
        // box or pack with the week's prize. The invariant format keeps the culture out of the
        // numbers.
        servers.Force(FormattableString.Invariant($"points=1000 {draw}={prize}"));
        await FinishMission(servers, player);
        var missions = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission;
        await player.Ask<Ts.MissionCollectResponse>("/lobby/MISSION_COLLECT", new Ts.MissionCollectRequest { MissionID = missions.List[0].MissionID });

        // Read after the mission was collected, so that only the week's prize lies between the two
        // balances.
        decimal before = servers.Now.Balance(player.Id);
        var request = new Ts.WeeklyMissionCollectRequest { MissionId = missions.WeeklyMission.Id, Final = isFinal };
        var answer = await player.Ask<Ts.WeeklyMissionCollectResponse>("/lobby/WEEKLY_MISSION_COLLECT", request);
        var won = answer.Rewards[answer.Hit];
        // The answer tells the balance before the prize, not after it, so the win has to be added
        // to reach the real one.
        Assert.Equal((prize, before), (answer.Hit, TestPlayer.Coins(answer.PlayerCoin)));
        // A prize that is a game has its coins in TotalCoins; one with neither game falls back to
        // its plain Coin.
        Assert.Equal(before + TestPlayer.Coins((won.FreeCoin ?? won.Trinomen)?.TotalCoins ?? won.Coin), servers.Now.Balance(player.Id));
        Assert.Equal(Cs.EnumErrorCode.MissionStatusUnexpected, await player.AskInVain("/lobby/WEEKLY_MISSION_COLLECT", request));
    }

    [Fact]
    public async Task What_was_reached_and_not_collected_comes_with_the_next_entry()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        // The points are used only when the mission is settled, which here happens at the entry
        // eight days later.
        servers.Force("points=1000");
        await FinishMission(servers, player);
        var mission = (await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Mission.List[0];
        decimal before = servers.Now.Balance(player.Id);

        // Its points open the week's prizes, which nobody takes either.
        servers.Clock.Now += TimeSpan.FromDays(8);
        using var back = await TestPlayer.SignIn(servers.Now);
        // One draw for each prize of the week; both are forced before the entry that settles them.
        servers.Force("box=1 pack=3");
        var entry = await back.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        // Splitting at the quotation marks puts quoted texts at odd places, so index 7 is the
        // fourth of them: in {"a":"b","c":"500"} it is 500.
        decimal coins = TestPlayer.Coins(mission.Rewards.Split('"')[7]);
        // At least one coin more than the mission alone would give has to arrive, so the week's
        // prizes must have paid too. How much is left open.
        Assert.InRange(servers.Now.Balance(back.Id), before + coins + 1, decimal.MaxValue);
        Assert.Equal(TestPlayer.Coins(entry.Player.Coins), servers.Now.Balance(back.Id));
        // No forced draw is left over, which shows that both the box and the pack were opened.
        Assert.Empty(servers.Now.Draws.Waiting);
        // A further visit changes nothing, so the entry settled everything in one go.
        Assert.Equal(entry.Player.Coins, (await back.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).Player.Coins);
    }

    /// <summary>The first round of a player who has just reached level 10 finishes his first mission.</summary>
    private static async Task FinishMission(TestServers servers, TestPlayer player)
    {
        // Each call enters machine 1 with a visitor of its own, so it can be repeated on a later
        // day. Draws forced before the call, such as points, stay in waiting beside the two added
        // here.
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Force("level=10 mission=1");
        await visitor.PlayRound();
    }
}
