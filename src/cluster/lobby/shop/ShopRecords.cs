namespace Kavora.Cluster;

/// <summary>The price lists in the form in which clients take them.</summary>
internal sealed class ShopRecords
{
    private const int HighestLevel = 9999;

    private readonly ShopTable _table;
    private readonly PlayerTable _players;
    private readonly VipLevels _vip;
    private readonly Events _events;
    private readonly CashBack _cashBack;

    public ShopRecords(ShopTable table, PlayerTable players, VipLevels vip, Events events, CashBack cashBack)
    {
        _events = events;
        _table = table;
        _players = players;
        _vip = vip;
        _cashBack = cashBack;
    }

    private int Coupon => _events.Running(Events.Coupon)?.Row.Factor ?? 0;

    public Ts.ShopLevelRange BallOffer(Account account) => Offer(account, _table.Ball);

    public Ts.ShopLevelRange RouletteOffer(Account account) => Offer(account, _table.Roulette);

    /// <summary>The bought games of the ball and the roulette.</summary>
    public Ts.ShopLevelRangeList Offers(Account account) => new() { List = { BallOffer(account), RouletteOffer(account) } };

    public Ts.ShopOneTimeOfferList Chests(Account account) => new()
    {
        List =
        {
            new Ts.ShopOneTimeOffer
            {
                ID = _table.Chests.Id,
                PackageName = _table.Chests.Product,
                Price = _table.Chests.Cents,
                ShopEventID = _table.ChestOffer.Id,
                GetPackageID = { _table.ChestOffer.Id },

                // The record has no other number of points, and clients show this one as it is.
                GetVipPointBaseValue = PointsOf(account, _table.Chests),
            },
        },
    };

    public Ts.EnterShopListResponse Lists(Account account)
    {
        var list = new Ts.ShopBuyCoinList();
        list.List.Add(_table.Coins.Select(row => new Ts.ShopBuyCoin
        {
            ID = row.Id,
            PackageName = row.Product,
            Price = row.Cents,
            BuyCoins = Coins.Text(CoinsOf(account, row)),
            CouponRate = (uint)Coupon,
            GetVipPointBaseValue = row.VipPoints,
            IncreaseVipPoints = PointsOf(account, row),
            GetPackageID = { row.CashBackHours > 0 ? [_cashBack.ItemName(row.CashBackHours)] : Array.Empty<string>() },
        }));
        return new Ts.EnterShopListResponse { ShopBuyCoin = list };
    }

    /// <summary>The coins that a package brings this player.</summary>
    public decimal CoinsOf(Account account, ShopRow row)
    {
        return Coins.Times(_players.FeatureBet(account.Level), row.Odds * _vip.Of(account).ShopTenths / 10 * (100 + Coupon) / 100);
    }

    /// <summary>The VIP points that a package brings this player.</summary>
    public uint PointsOf(Account account, ShopRow row) => row.VipPoints * _vip.Of(account).PointTimes;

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
