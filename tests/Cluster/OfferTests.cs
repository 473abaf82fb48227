/*
 * Plays through cash back, promotions, VIP points and the chest offer by sending the same requests
 * a client would, and compares what the player is told with what the balance does. Each test
 * starts its own TestServers and signs in a TestPlayer; where bets or a level are needed, a
 * SlotVisitor plays rounds and gathers the pushed messages in Pushed. Tests move servers.Clock.Now
 * themselves to reach an expiry or the next day, and force a draw such as "level" before the round
 * that is to use it, so the order of steps matters.
 */
namespace Kavora.Tests.Cluster;

public class OfferTests
{
    /// <summary>
    /// The reward is one fiftieth of the bets and passes through three states: too early to settle,
    /// settled but not yet in the balance, and paid with the next return to the lobby.
    /// </summary>
    [Fact]
    public async Task Bets_come_back_once_when_their_event_is_over()
    {
        await using var servers = new TestServers();
        servers.Clock.Now = new(2026, 3, 4, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        var lobbyBefore = await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        var visitor = new SlotVisitor(1) { Chosen = 6 };
        await visitor.Enter(player);
        await visitor.PlayRound();
        // If several records have been pushed, the newest one holds the figures that count.
        var record = player.Open<Ts.PlayerCashBack>(visitor.Pushed.Last(entry => entry.Command == Ts.EnumRequestCmd.CommandSendPlayerCashBack));
        Assert.Equal(TestPlayer.Coins(record.BetCoins) / 50, TestPlayer.Coins(record.Reward));
        // Before any bet the cash back has not started, yet the lobby already tells the same limit
        // as the later record.
        Assert.Equal((false, record.Limit), (lobbyBefore.CashBack.Start, lobbyBefore.CashBack.Limit));
        Assert.Equal(Cs.EnumErrorCode.SettlePlayerCashBackTooEarly, await player.AskInVain("/lobby/SETTLE_PLAYER_CASH_BACK", new Ts.SettleCashBackResponse()));

        // The client shows no coins before the next lobby tells them, so the servers count them no earlier.
        decimal before = servers.Now.Balance(player.Id);
        // The clock stands exactly on the expiry second, so settling has to work from that second
        // on, not just after it.
        servers.Clock.Now = DateTimeOffset.FromUnixTimeSeconds(record.ExpiredTime);
        await player.Ask<Ts.SettleCashBackResponse>("/lobby/SETTLE_PLAYER_CASH_BACK");
        await player.Ask<Ts.SettleCashBackResponse>("/lobby/SETTLE_PLAYER_CASH_BACK");
        Assert.Equal(before, servers.Now.Balance(player.Id));
        // Both passes expect the same sum. A reward doubled by the second settlement would show in
        // the first pass, and one paid again on every return in the second.
        for (int entry = 0; entry < 2; entry++)
        {
            var lobby = await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
            Assert.Equal(before + TestPlayer.Coins(record.Reward), TestPlayer.Coins(lobby.Player.Coins));
        }
    }

    /// <summary>
    /// For machine 1 the expected run is oneTimeOffer, coupon, newGame, stamps; for machine 7 it is
    /// the same without newGame. The trailing strings of InlineData are gathered into the params
    /// array.
    /// </summary>
    [Theory]
    [InlineData(1, "newGame", "stamps")]
    [InlineData(7, "stamps")]
    public async Task Promotions_leave_new_players_alone_and_tell_one_piece_of_news_at_a_time(int machine, params string[] once)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        Assert.Empty(await Ask());

        var visitor = new SlotVisitor(machine);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "10");
        await visitor.PlayRound();
        // Each name is told once, and a second request at the same moment gets an empty list. The
        // next name comes after the clock has moved five minutes.
        foreach (string name in (string[])["oneTimeOffer", "coupon", .. once])
        {
            Assert.Equal([name], await Ask());
            Assert.Empty(await Ask());
            servers.Clock.Now += TimeSpan.FromMinutes(5);
        }

        // The last pass of the loop has already moved the clock by five minutes, so an empty list
        // here means that the day's news is used up, not that it is too soon. A day later the run
        // starts again with oneTimeOffer.
        Assert.Empty(await Ask());
        servers.Clock.Now += TimeSpan.FromDays(1);
        Assert.Equal(["oneTimeOffer"], await Ask());

        // Asking is not a plain read: a name that has been told is not in the next answer, so an
        // additional call would shift what the later checks see.
        async Task<IEnumerable<string>> Ask() =>
            (await player.Ask<Ts.AdvertisementList>("/lobby/ADVERTISEMENT_LIST", new Ts.AdvertisementEventType { EventType = 3 }))
                .List.Select(row => row.AdName);
    }

    /// <summary>
    /// The offer told under event type 9 counts as the day's showing. Five minutes later type 3
    /// therefore goes straight to coupon, although its run otherwise begins with oneTimeOffer, and
    /// that one is back a day later.
    /// </summary>
    [Fact]
    public async Task An_offer_that_came_with_a_level_comes_again_on_the_next_day_at_the_earliest()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "6");
        await visitor.PlayRound();
        Assert.Equal("levelOffer", await Ask(9));
        servers.Clock.Now += TimeSpan.FromMinutes(5);
        Assert.Equal("coupon", await Ask(3));
        servers.Clock.Now += TimeSpan.FromDays(1);
        Assert.Equal("oneTimeOffer", await Ask(3));

        // Single fails on an empty list as well as on two entries, so each request here has to
        // bring one piece of news.
        async Task<string> Ask(long eventType) =>
            (await player.Ask<Ts.AdvertisementList>("/lobby/ADVERTISEMENT_LIST", new Ts.AdvertisementEventType { EventType = eventType })).List.Single().AdName;
    }

    /// <summary>
    /// The win comes with spin 76, counted from the popup: wins has no entry up to spin 75, one at
    /// spin 76, and still one at spin 80.
    /// </summary>
    [Fact]
    public async Task The_lucky_sevens_pay_once_a_week()
    {
        await using var servers = new TestServers();
        servers.Clock.Now = new(2026, 3, 6, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(5);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "5");
        await visitor.PlayRound();
        var asked = new Ts.AdvertisementEventType { EventType = 3 };
        // This answer is not checked. The request takes the first piece of news, so that Lucky77
        // can be the next one five minutes later.
        await player.Ask<Ts.AdvertisementList>("/lobby/ADVERTISEMENT_LIST", asked);
        servers.Clock.Now += TimeSpan.FromMinutes(5);
        var popups = await player.Ask<Ts.AdvertisementList>("/lobby/ADVERTISEMENT_LIST", asked);
        Assert.Equal("Lucky77", popups.List.Single().AdName);

        List<Ts.Request> wins = [];
        for (int spin = 1; spin <= 80; spin++)
        {
            await visitor.PlayRound();
            // Union compares the messages by value and drops repeats, so a win that Pushed still
            // holds after a later round is counted once.
            wins = [.. wins.Union(visitor.Pushed.Where(entry => entry.Command == Ts.EnumRequestCmd.CommandSendPlayerGotLucky77))];
            Assert.Equal(spin < 76 ? 0 : 1, wins.Count);
        }

        // InRange includes both ends, so the win may be anything from 770,000 to 1,540,000 coins.
        Assert.InRange(TestPlayer.Coins(player.Open<Ts.PlayerGotLucky77>(wins[0]).WinCoins), 770_000, 2 * 770_000);
    }

    /// <summary>The lobby has told it, then the bets change. The chests are offered in the machine, too.</summary>
    [Theory]
    [InlineData(6, 1, 200_000)]
    [InlineData(1, 6, 2_000_000)]
    public async Task Chests_bring_what_was_told_last(int before, int then, decimal firstChest)
    {
        // The bet called before is played ahead of the lobby's offer, the one called then after
        // it. Going from 6 to 1 leaves 200,000 in the first chest and going from 1 to 6 leaves
        // 2,000,000, so the later bet decides once the player has been told.
        await using var servers = new TestServers();
        servers.Clock.Now = new(2026, 3, 6, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(5) { Chosen = before };
        await visitor.Enter(player);
        await visitor.PlayRound();
        var offer = (await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER")).OneTimeOffer;
        visitor.Chosen = then;
        for (int step = 0; step < 40; step++)
        {
            await visitor.Step();
            var news = visitor.Pushed.LastOrDefault(entry => entry.Command == Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo);
            // A step without such a message keeps the offer told earlier, so after the loop the
            // variable holds the latest one, be it from the lobby or from the machine.
            offer = news is null ? offer : player.Open<Ts.OneTimeOfferResponse>(news);
        }

        await player.Pay(await player.Order(Ts.EnumIAPShopType.IapShopOnetimeoffer, 60499, "chests_0499"));
        // Asked again after the payment, so that the chests actually bought are compared with
        // those last told.
        var bought = await player.Ask<Ts.OneTimeOfferResponse>("/lobby/GET_ONE_TIME_OFFER_INFO");
        Assert.Equal((firstChest, firstChest), (TestPlayer.Coins(offer.List[0].Coins), TestPlayer.Coins(bought.List[0].Coins)));
    }

    /// <summary>
    /// Each row is one purchase: the points announced, the total afterwards, the prize of an album
    /// set and the timed free coins. The third purchase lifts the total to 6000, and with it the
    /// prize rises from 3,300,000 to 3,600,000 and the free coins from 44000 to 48000. The
    /// announced points double only in the fourth row, because they are read before paying.
    /// </summary>
    [Fact]
    public async Task Points_album_prizes_and_free_coins_are_told_as_the_vip_table_says()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        (ulong Announced, ulong Points, decimal SetPrize, string FreeCoins)[] purchases =
            [(2000, 2000, 3_300_000, "44000"), (2000, 4000, 3_300_000, "44000"), (2000, 6000, 3_600_000, "48000"), (4000, 10_000, 3_600_000, "48000")];
        var freeCoins = await FreeCoins();
        foreach (var expected in purchases)
        {
            var best = (await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST")).ShopBuyCoin.List[^1];
            var paid = await player.Pay(await player.Order(Ts.EnumIAPShopType.IapShopBuyCoin, best.ID, best.PackageName));
            var raised = paid.PopList.FirstOrDefault(entry => entry.Command == Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap);
            // Without a new map in the payment's answer the old one is kept. The comparison below
            // then fails if the servers' map has changed and the player was not told.
            freeCoins = raised is null ? freeCoins : player.Open<Ts.PlayerFreeCoinMap>(raised);
            Assert.Equal(await FreeCoins(), freeCoins);
            var album = await player.Ask<Ts.StampYear>("/lobby/GET_STAMP_LIST");
            string timed = freeCoins.Body[(uint)Ts.EnumFreeCoinID.FreeCoinTemp].GetFreeCoins;
            Assert.Equal(expected, (best.IncreaseVipPoints, await Points(), TestPlayer.Coins(album.Seasons[0].Sets[0].Reward), timed));
        }

        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        servers.Now.Draws.Force("level", "2");
        await visitor.PlayRound();
        // The purchases brought 10,000 points, and the round that was forced to level 2 adds 20.
        Assert.Equal(10_020ul, await Points());

        async Task<ulong> Points() => (await player.Ask<Ts.VipInfo>("/lobby/GET_VIP_INFO")).Points;

        async Task<Ts.PlayerFreeCoinMap> FreeCoins() => await player.Ask<Ts.PlayerFreeCoinMap>("/lobby/PLAYER_FREE_COIN_MAP");
    }

    /// <summary>
    /// November and December bring 2000 points each, 4000 together. In January the total is 4200,
    /// made of a kick-off of 2200 and 2000 for the new purchase, so the old year's total is not
    /// carried over whole.
    /// </summary>
    [Fact]
    public async Task Vip_points_count_for_a_year_and_those_of_december_for_the_next_one_too()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        (int Month, ulong Points, ulong KickOff)[] purchases = [(11, 2000, 0), (12, 4000, 0), (13, 2200 + 2000, 2200)];
        foreach (var (month, points, kickOff) in purchases)
        {
            // Months are counted from January 2026: 11 gives 21 November 2026, and 13 gives 21
            // January 2027.
            servers.Clock.Now = new DateTimeOffset(2026, 1, 21, 12, 0, 0, TimeSpan.Zero).AddMonths(month - 1);
            await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
            var best = (await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST")).ShopBuyCoin.List[^1];
            await player.Pay(await player.Order(Ts.EnumIAPShopType.IapShopBuyCoin, best.ID, best.PackageName));
            var vip = await player.Ask<Ts.VipInfo>("/lobby/GET_VIP_INFO");
            // The integer division gives 0 for months 11 and 12 and 1 for month 13, so the
            // expected VIP years are 2026, 2026 and 2027.
            Assert.Equal((points, kickOff, 2026u + (uint)(month / 13)), (vip.Points, vip.YearKickoff.VipKickOffPoints, vip.VipNowYear));
        }
    }

    [Fact]
    public async Task A_bought_offer_opens_one_chest_a_day()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);

        // Ordered twice, it is still sold once.
        var package = new Ts.PlayerOrderShopItem { ShopType = Ts.EnumIAPShopType.IapShopOnetimeoffer, PackageID = 60499, PackageName = "chests_0499" };
        // Both orders have to be placed before either is paid, since a paid offer can no longer be
        // ordered, as the IapError below shows.
        string[] orders = [await Order(), await Order()];
        Assert.Equal(
            [Ts.EnumIAPResult.IapResultOk, Ts.EnumIAPResult.IapResultVerifyFail],
            [(await player.Pay(orders[0])).IAPResult, (await player.Pay(orders[1])).IAPResult]);
        Assert.Equal(Cs.EnumErrorCode.IapError, await player.AskInVain("/lobby/ORDER_SHOP_ITEM", package));

        var offer = await player.Ask<Ts.OneTimeOfferResponse>("/lobby/GET_ONE_TIME_OFFER_INFO");
        // The offer is carried from pass to pass: the request at the end of one day supplies the
        // chest that the next pass opens.
        for (uint day = 1; day <= 30; day++)
        {
            decimal before = servers.Now.Balance(player.Id);
            // Status 2 marks the chest that the collect request accepts now, and Single demands
            // that there is just one.
            var chest = offer.List.Single(chest => chest.Status == 2);
            Assert.Equal(day, chest.Days);
            var request = new Ts.CollectOneTimeOfferRequest { ShopEventID = chest.OneTimeOfferID, Days = day };
            offer = await player.Ask<Ts.OneTimeOfferResponse>("/lobby/COLLECT_ONE_TIME_OFFER_DAYS", request);
            Assert.Equal(before + TestPlayer.Coins(chest.Coins), servers.Now.Balance(player.Id));

            // The client adds the coins itself when they have flown in.
            Assert.Empty(offer.PopList);
            Assert.Equal(Cs.EnumErrorCode.SendOneTimeOfferInfoError, await player.AskInVain("/lobby/COLLECT_ONE_TIME_OFFER_DAYS", request));
            // The same request object now names the next day, which is still refused after 23
            // hours. Only at 24 hours does the offer show the next chest. On the last pass this
            // asks for day 31, which is refused too.
            request.Days++;
            servers.Clock.Now += TimeSpan.FromHours(23);
            Assert.Equal(Cs.EnumErrorCode.SendOneTimeOfferInfoError, await player.AskInVain("/lobby/COLLECT_ONE_TIME_OFFER_DAYS", request));
            servers.Clock.Now += TimeSpan.FromHours(1);
            offer = await player.Ask<Ts.OneTimeOfferResponse>("/lobby/GET_ONE_TIME_OFFER_INFO");
        }

        // With all thirty chests opened, the offer is closed and cannot be bought again.
        Assert.Equal((false, true, false), (offer.IsEnable, offer.AllGot, offer.CanBuy));

        Task<string> Order() => player.Order(Ts.EnumIAPShopType.IapShopOnetimeoffer, package.PackageID, package.PackageName);
    }
}
