/*
 * Orders shop items, pays for them and checks that the player gets what was promised, and gets it
 * once. A purchase has two steps: an order yields a number, and a receipt that carries this number
 * in its payload is then paid out. The first test sends both requests by hand to try odd receipts;
 * the others use player.Order and player.Pay, and change the clock, the session or the bets around
 * these steps to see which moment decides the outcome.
 */
namespace Kavora.Tests.Cluster;

public class PurchaseTests
{
    [Fact]
    public async Task An_order_is_served_once_whatever_the_receipts_say()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var package = (await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST")).ShopBuyCoin.List[0];
        decimal before = servers.Now.Balance(player.Id);
        var wanted = new Ts.PlayerOrderShopItem { ShopType = Ts.EnumIAPShopType.IapShopTrinomen, PackageID = package.ID, PackageName = package.PackageName };
        // The package exists, but not under this shop type, so the order is refused. The same
        // message is accepted as soon as the type is put right.
        Assert.Equal(Cs.EnumErrorCode.IapError, await player.AskInVain("/lobby/ORDER_SHOP_ITEM", wanted));
        wanted.ShopType = Ts.EnumIAPShopType.IapShopBuyCoin;
        var order = await player.Ask<Ts.OrderShopItemResponse>("/lobby/ORDER_SHOP_ITEM", wanted);
        string number = order.ShopItemSN.ToString(System.Globalization.CultureInfo.InvariantCulture);
        // The rows build on each other and have to stay in this order. A receipt for the wrong
        // number fails without using up t1, which can then pay the real order. Sent again, t1 is
        // reported as duplicated, while a new transaction t2 for the served order fails
        // verification.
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

        // The balance was read before the first receipt, so four receipts together may add the
        // coins of one package only.
        Assert.Equal(before + TestPlayer.Coins(package.BuyCoins), servers.Now.Balance(player.Id));
    }

    /// <summary>On a Sunday the VIP event raises what a purchase brings. The shop stands open over midnight, or the receipt comes only after a new sign-in.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_purchase_brings_what_was_shown_before_midnight(bool isOrdered)
    {
        // If isOrdered is false, the order is placed after midnight by the session that opened the
        // shop before it. If it is true, the order dates from Sunday and a second session pays it
        // on Monday.
        await using var servers = new TestServers();
        servers.Clock.Now = new(2026, 3, 8, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        await player.Pay(await Order());
        // Read after a first purchase, so this is the shop as it stands then, with a coupon rate
        // of 0. The last check relies on that.
        var shown = await Best(player);
        string? order = isOrdered ? await Order() : null;
        servers.Clock.Now += TimeSpan.FromDays(1);
        // A using declaration accepts null, so nothing is disposed when there is no second
        // session.
        using var back = isOrdered ? await TestPlayer.SignIn(servers.Now) : null;
        if (back is not null)
        {
            await back.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        }

        var buyer = back ?? player;
        var (coins, points) = (servers.Now.Balance(player.Id), await Points());
        // The right side of ?? runs only when no order was placed before midnight. In that case
        // player is still the session in use, which is why Order can always go through it.
        await buyer.Pay(order ?? await Order());
        Assert.Equal((TestPlayer.Coins(shown.BuyCoins), shown.IncreaseVipPoints), (servers.Now.Balance(player.Id) - coins, await Points() - points));

        // This has to come after the payment: it brings the new day's shop, in which the coupon
        // rate is 50.
        await buyer.Ask<Ts.BatchPopListResponse>("/lobby/NEW_DAY");
        Assert.Equal((0u, 50u), (shown.CouponRate, (await Best(buyer)).CouponRate));

        static async Task<Ts.ShopBuyCoin> Best(TestPlayer player) => (await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST")).ShopBuyCoin.List[^1];

        Task<string> Order() => player.Order(Ts.EnumIAPShopType.IapShopBuyCoin, 19999, "coins_9999");

        async Task<ulong> Points() => (await (back ?? player).Ask<Ts.VipInfo>("/lobby/GET_VIP_INFO")).Points;
    }

    /// <summary>The clock was wrong by so many hours when it was bought or afterwards, and is put right.</summary>
    [Theory]
    [InlineData(17, 0)]
    [InlineData(-30, 0)]
    [InlineData(0, -9000)]
    public async Task Bought_cash_back_outlasts_a_wrong_clock_and_pays_what_came_together_once(int meanwhile, int then)
    {
        // The clock is off by meanwhile hours during one visit to the lobby, and by then hours
        // from there on. Two purchases add up to 16 hours, so a clock that is 17 hours ahead
        // stands beyond their end, and the cash back must survive even that.
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(999);
        var first = await Buy();
        var both = await Buy();
        Assert.Equal((first.BackExpireTime + (8 * 3600), 2 * TestPlayer.Coins(first.BackLimit)), (both.BackExpireTime, TestPlayer.Coins(both.BackLimit)));
        await player.Spin(999);
        decimal before = servers.Now.Balance(player.Id);
        servers.Clock.Now += TimeSpan.FromHours(meanwhile);
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        // Subtracting meanwhile takes the first shift back: 17 hours forward and 17 back leave a
        // shift of 0.
        servers.Clock.Now += TimeSpan.FromHours(then - meanwhile);

        var item = (await Item())!;
        // The expiry moves along with the clock. For -9000 hours the product is -32,400,000
        // seconds; it wraps in the cast to ulong, and subtracting it adds 32,400,000 again.
        Assert.Equal(both.BackExpireTime, item.BackExpireTime - (ulong)(3600 * then));
        // After 15 of the 16 hours the item is still there, and with the last hour it is gone.
        servers.Clock.Now += TimeSpan.FromHours(15);
        Assert.NotNull(await Item());
        servers.Clock.Now += TimeSpan.FromHours(1);
        Assert.Null(await Item());
        // The balance was read before the visit with the wrong clock, so 500 is the whole payment
        // over three returns to the lobby.
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        Assert.Equal(before + 500, servers.Now.Balance(player.Id));

        async Task<Ts.PlayerItemCashBackInfo> Buy()
        {
            await player.Pay(await player.Order(Ts.EnumIAPShopType.IapShopBuyCoin, 19999, "coins_9999"));
            return (await Item())!;
        }

        // Null means that the answer has no "CashBack" entry; the checks for an expired item rest
        // on this.
        async Task<Ts.PlayerItemCashBackInfo?> Item() =>
            (await player.Ask<Ts.PlayerItemStatus>("/lobby/CHECK_PLAYER_ITEM_STATUS")).Body.GetValueOrDefault("CashBack")?.CashBack.Body[1];
    }

    /// <summary>A store may take its time, and the player bets on meanwhile.</summary>
    [Theory]
    [InlineData(6, 1, 20_000_000)]
    [InlineData(1, 6, 2_000_000)]
    public async Task A_game_pays_by_the_bets_at_which_it_was_ordered(int before, int then, decimal prize)
    {
        // The order is placed after a single spin at the first bet, and thirty spins at the other
        // one follow before the payment. The prize still belongs to the first: 20,000,000 for bet
        // 6, 2,000,000 for bet 1.
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(999);
        await player.Spin(999, bet: before);
        string order = await player.Order(Ts.EnumIAPShopType.IapShopJackpotBall, 40199, "ball_0199");
        for (int round = 0; round < 30; round++)
        {
            await player.Spin(999, bet: then);
        }

        // Forced right before the payment, so that the same ball is drawn in both cases and the
        // prizes differ by the bets alone.
        servers.Force("ball=0");
        decimal coins = servers.Now.Balance(player.Id);
        await player.Pay(order);
        Assert.Equal(prize, servers.Now.Balance(player.Id) - coins);
    }
}
