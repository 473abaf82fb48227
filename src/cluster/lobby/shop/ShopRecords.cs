namespace Kavora.Cluster;

/// <summary>The price lists in the form in which clients take them.</summary>
internal sealed class ShopRecords
{
    private const int HighestLevel = 9999;

    private readonly ShopTable _table;
    private readonly PlayerTable _players;
    private readonly VipLevels _vip;
    private readonly Events _events;

    public ShopRecords(ShopTable table, PlayerTable players, VipLevels vip, Events events)
    {
        _events = events;
        _table = table;
        _players = players;
        _vip = vip;
        Offers.List.Add([BallOffer, RouletteOffer]);
        Chests.List.Add(new Ts.ShopOneTimeOffer
        {
            ID = table.Chests.Id,
            PackageName = table.Chests.Product,
            Price = table.Chests.Cents,
            ShopEventID = table.ChestOffer.Id,
            GetVipPointBaseValue = table.Chests.VipPoints,
        });
    }

    public Ts.ShopLevelRange BallOffer => Offer(_table.Ball);

    public Ts.ShopLevelRange RouletteOffer => Offer(_table.Roulette);

    /// <summary>The bought games of the ball and the roulette.</summary>
    public Ts.ShopLevelRangeList Offers { get; } = new();

    public Ts.ShopOneTimeOfferList Chests { get; } = new();

    public Ts.EnterShopListResponse Lists(Account account)
    {
        var list = new Ts.ShopBuyCoinList();
        list.List.Add(_table.Coins.Select(row => new Ts.ShopBuyCoin
        {
            ID = row.Id,
            PackageName = row.Product,
            Price = row.Cents,
            BuyCoins = Coins.Text(CoinsOf(account, row)),
            IncreaseVipPoints = row.VipPoints,
        }));
        return new Ts.EnterShopListResponse { ShopBuyCoin = list };
    }

    /// <summary>The coins that a package brings this player.</summary>
    public decimal CoinsOf(Account account, ShopRow row)
    {
        var coupon = _events.Running(Events.Coupon)?.Row.Factor ?? 0;
        return Coins.Times(_players.FeatureBet(account.Level), row.Odds * _vip.Of(account).ShopTenths / 10 * (100 + coupon) / 100);
    }

    private static Ts.ShopLevelRange Offer(ShopRow row) => new()
    {
        ID = row.Id,
        PackageName = row.Product,
        Price = row.Cents,
        LevelRangeMin = 1,
        LevelRangeMax = HighestLevel,
        GetVipPointBaseValue = row.VipPoints,
        IncreaseVipPoints = row.VipPoints,
    };
}
