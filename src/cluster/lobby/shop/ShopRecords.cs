namespace Kavora.Cluster;

/// <summary>The price lists in the form in which clients take them.</summary>
internal sealed class ShopRecords(ShopTable table, PlayerTable players, VipLevels vip, Events events, CashBack cashBack)
{
    private const int HighestLevel = 9999;

    public Ts.ShopLevelRange BallOffer(Account account) => Offer(account, table.Ball);

    public Ts.ShopLevelRange RouletteOffer(Account account) => Offer(account, table.Roulette);

    /// <summary>The bought games of the ball and the roulette.</summary>
    public Ts.ShopLevelRangeList Offers(Account account) => new() { List = { BallOffer(account), RouletteOffer(account) } };

    public Ts.ShopOneTimeOfferList Chests(Account account) => new()
    {
        List =
        {
            new Ts.ShopOneTimeOffer
            {
                ID = table.Chests.Id,
                PackageName = table.Chests.Product,
                Price = table.Chests.Cents,
                ShopEventID = table.ChestOffer.Id,
                GetPackageID = { table.ChestOffer.Id },

                // The record has no other number of points, and clients show this one as it is.
                GetVipPointBaseValue = PointsOf(account, table.Chests),
            },
        },
    };

    public Ts.EnterShopListResponse Lists(Account account)
    {
        int coupon = Coupon(account);
        var list = new Ts.ShopBuyCoinList();
        list.List.Add(table.Coins.Select(row => new Ts.ShopBuyCoin
        {
            ID = row.Id,
            PackageName = row.Product,
            Price = row.Cents,
            BuyCoins = Coins.Text(CoinsOf(account, row)),
            ExtraBuyCoins = Coins.Text(CoinsOf(account, row) - CoinsOf(account, row.Odds, 0)),
            TotalExtraRate = (uint)coupon,
            CouponRate = (uint)coupon,
            GetVipPointBaseValue = row.VipPoints,
            IncreaseVipPoints = PointsOf(account, row),
            GetPackageID = { row.CashBackHours > 0 ? [cashBack.ItemName(row.CashBackHours)] : Array.Empty<string>() },
        }));
        return new Ts.EnterShopListResponse { ShopBuyCoin = list };
    }

    /// <summary>The coins that a package brings this player.</summary>
    public decimal CoinsOf(Account account, ShopRow row) => CoinsOf(account, row.Odds);

    /// <summary>The coins of a package with these odds.</summary>
    public decimal CoinsOf(Account account, decimal odds) => CoinsOf(account, odds, Coupon(account));

    /// <summary>The VIP points that a package brings this player.</summary>
    public uint PointsOf(Account account, ShopRow row) => row.VipPoints * vip.Of(account).PointTimes;

    private int Coupon(Account account) => events.Running(Events.Coupon, account)?.Row.Factor ?? 0;

    private decimal CoinsOf(Account account, decimal odds, int coupon) =>
        Coins.Times(players.Stake(account), odds * vip.Of(account).ShopTenths / 10 * (100 + coupon) / 100);

    private Ts.ShopLevelRange Offer(Account account, ShopRow row) => new()
    {
        ID = row.Id,
        PackageName = row.Product,
        Price = row.Cents,
        LevelRangeMin = 1,
        LevelRangeMax = HighestLevel,
        GetVipPointBaseValue = row.VipPoints,
        IncreaseVipPoints = PointsOf(account, row),
    };
}
