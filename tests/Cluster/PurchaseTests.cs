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
        await player.Pay(await Order());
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
        await buyer.Pay(order ?? await Order());
        Assert.Equal((TestPlayer.Coins(shown.BuyCoins), shown.IncreaseVipPoints), (servers.Now.Balance(player.Id) - coins, await Points() - points));

        await buyer.Ask<Ts.BatchPopListResponse>("/lobby/NEW_DAY");
        Assert.Equal((0u, 50u), (shown.CouponRate, (await Best(buyer)).CouponRate));

        static async Task<Ts.ShopBuyCoin> Best(TestPlayer player) => (await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST")).ShopBuyCoin.List[^1];

        Task<string> Order() => player.Order(Ts.EnumIAPShopType.IapShopBuyCoin, 19999, "coins_9999");

        async Task<ulong> Points() => (await (back ?? player).Ask<Ts.VipInfo>("/lobby/GET_VIP_INFO")).Points;
    }

    /// <summary>A store may take its time, and the player bets on meanwhile.</summary>
    [Theory]
    [InlineData(6, 1, 20_000_000)]
    [InlineData(1, 6, 2_000_000)]
    public async Task A_game_pays_by_the_bets_at_which_it_was_ordered(int before, int then, decimal prize)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(999);
        await player.Spin(999, bet: before);
        string order = await player.Order(Ts.EnumIAPShopType.IapShopJackpotBall, 40199, "ball_0199");
        for (int round = 0; round < 30; round++)
        {
            await player.Spin(999, bet: then);
        }

        servers.Force("ball=0");
        decimal coins = servers.Now.Balance(player.Id);
        await player.Pay(order);
        Assert.Equal(prize, servers.Now.Balance(player.Id) - coins);
    }
}
