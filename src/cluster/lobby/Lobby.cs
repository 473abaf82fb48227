/*
 * Wires the lobby's features to the request names and to the followers of rounds. The constructor
 * reads the tables, builds the features in the order of their dependencies and then fills
 * Followers and Requests with them. Entering, returning and a new day run through TellDay, which
 * brings the account up to the present day before LobbyEntry builds the news. Other requests go to
 * a method of a feature or get a small answer made here.
 */
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Puts the lobby's features together and names the request that each of them answers.</summary>
internal sealed class Lobby
{
    private readonly IServerClock _clock;
    private readonly Accounts _accounts;
    private readonly PlayerRecords _records;
    private readonly LobbyEntry _entry;

    public Lobby(
        Tables tables,
        SettingsRecords settings,
        PlayerTable players,
        VipLevels vip,
        PlayerRecords records,
        Events events,
        IReadOnlyList<Machine> machines,
        Accounts accounts,
        AccountDeletion deletion,
        Draws draws,
        IServerClock clock)
    {
        _clock = clock;
        _accounts = accounts;
        _records = records;
        // The order of these lines is bound, since later features take earlier ones: cashBack goes
        // into shop, shop into freeCoins, and freeCoins into purchases and missions. The shop
        // table is read once and serves the shop, the chests and the purchases.
        var shopTable = tables.Read<ShopTable>("shop");
        var cashBack = new CashBack(tables.Read<CashBackTable>("cash-back"), events, players, clock);
        var shop = new ShopRecords(shopTable, players, vip, events, cashBack);
        var freeCoins = new FreeCoins(tables.Read<FreeCoinTable>("free-coins"), players, vip, shop, draws, clock);
        var chests = new Chests(shopTable.ChestOffer, players, clock);
        var stamps = new Stamps(tables.Read<StampTable>("stamps"), machines, players, vip, draws, clock, settings.StampLevel);
        var sevens = new LuckySevens(tables.Read<LuckySevensTable>("lucky-sevens"), events, players, draws);
        var purchases = new Purchases(shopTable, shop, players, freeCoins, chests, cashBack, stamps, records, draws);
        var promotions = new Promotions(tables.Read<PromotionTable>("promotions"), events, chests, sevens, clock);
        var missionTable = tables.Read<MissionTable>("missions");
        var medals = new Medals(missionTable.Medals, settings, players, vip, events);
        var missions = new Missions(missionTable, players, shop, freeCoins, medals, draws, clock, settings);
        _entry = new LobbyEntry(settings, records, shop, freeCoins, missions, medals, stamps, chests, cashBack, sevens, deletion);
        FreeCoins = freeCoins;
        // SumNews gets the same feature objects that answer the requests, so the sums it pushes
        // come from the same calculations as those a client asks for.
        Followers = [missions, stamps, cashBack, sevens, promotions, new Broadcasts(), deletion, new SumNews(players, freeCoins, stamps, chests, sevens)];
        // Each handler is called anew for its request, so the lambdas read the account as it is
        // then. With this form of initializer a name listed twice raises no error: the later
        // handler replaces the earlier one.
        Requests = new Dictionary<string, Func<PlayerRequest, IMessage?>>
        {
            ["ENTER"] = player => TellDay(player, _entry.Enter),
            ["RETURN_LOBBY"] = player => TellDay(player, _entry.Return),
            ["NEW_DAY"] = player => TellDay(player, _ => _entry.NewDay(player)),
            ["TIMESTAMP"] = _ => new Ts.Request { Timestamp = _clock.Now.ToUnixTimeSeconds() },

            ["BIND_THIRD_PARTY"] = Bind,
            ["LOGIN_OUT_THIRD_PARTY"] = Unbind,
            ["CONFIRM_PLAYER_MAP_INFO"] = PlayerValues.Confirm,
            ["CUSTOM_CONTROL"] = deletion.Ask,
            ["TAWK_TO"] = _ => new Ts.HelpshiftMeta { Meta = { ["TawkToUrl"] = $"{Address}{Pages.HelpPath}" } },
            ["GET_FRIEND_LIST"] = _ => new Ts.FriendList(),
            ["SYNC_FRIEND_LIST"] = _ => new Ts.FriendList(),

            ["GET_VIP_INFO"] = player => records.VipNews(player.Account),
            ["CHECK_PLAYER_ITEM_STATUS"] = player => cashBack.Items(player.Account),
            ["SETTLE_PLAYER_CASH_BACK"] = cashBack.Settle,
            ["ADVERTISEMENT_LIST"] = promotions.List,

            ["PLAYER_FREE_COIN_MAP"] = player => freeCoins.Map(player.Account),
            ["GET_FREE_COIN"] = freeCoins.Collect,
            ["MISSION_COLLECT"] = missions.Collect,
            ["WEEKLY_MISSION_COLLECT"] = missions.CollectWeekly,
            ["GET_MINI_GAME_INFO"] = player => medals.Track(player.Account),
            ["COLLECT_MINI_GAME"] = medals.Collect,

            ["GET_STAMP_LIST"] = player => stamps.Album(player.Account),
            ["GET_STAMP_HISTORY"] = Stamps.History,
            ["STAMP_CLEAR_NEW"] = Stamps.ClearUnseen,
            ["STAMP_SET_COLLECT"] = stamps.Collect,
            ["STAMP_SEASON_COLLECT"] = stamps.Collect,
            ["LUCKY_SPIN_ENTRY"] = stamps.EnterLuckySpin,
            ["LUCKY_SPIN"] = stamps.LuckySpin,
            ["LUCKY_SPIN_COLLECT"] = stamps.CollectLuckySpin,

            ["GET_ONE_TIME_OFFER_INFO"] = player => chests.State(player.Account),
            ["COLLECT_ONE_TIME_OFFER_DAYS"] = chests.Open,
            ["ENTER_SHOP_LIST"] = player => shop.Lists(player.Account),
            ["ORDER_SHOP_ITEM"] = purchases.Order,
            ["BUY_IAP"] = purchases.Buy,
        };
    }

    /// <summary>The address of the servers, known once the front door is open.</summary>
    public required string Address { get; init; }

    public FreeCoins FreeCoins { get; }

    public IReadOnlyList<IRoundFollower> Followers { get; }

    /// <summary>
    /// The keys are what follows "/lobby/" in a request's path, matched with their case.
    /// LobbyServer refuses a name that its dictionary lacks, and a handler may return null when it
    /// has nothing to say.
    /// </summary>
    public IReadOnlyDictionary<string, Func<PlayerRequest, IMessage?>> Requests { get; }

    /// <summary>Lets somebody in whom no store keeps.</summary>
    public void WarmUp() => _entry.Enter(new Account(new NoRecords(), 0, "", "", 0, _clock.Now)).ToByteArray();

    /// <summary>Tells the client of this day. What it was offered on the last one is over.</summary>
    private IMessage TellDay(PlayerRequest player, Func<Account, IMessage> tell)
    {
        // The clock is read once, so that the end of the day and the time given to the session
        // belong together even when midnight passes during the call.
        var now = _clock.Now;
        // The account must know its day before the news is built, because the features called
        // below work out what it is offered.
        player.Account.DayEnds = ServerDay.EndOfDay(now);
        // This comes before the news as well: in January it cuts the VIP points down, and the VIP
        // record in the answer has to show the new count.
        _records.BeginVipDay(player.Account);
        var news = tell(player.Account);
        // The session is told only after the news has been built, so a handler that throws leaves
        // it untouched.
        player.Session.TellAll(player.Account.DayEnds, now.ToUnixTimeSeconds());
        return news;
    }

    // The client reads the outcome from an error record, also a good one.
    private Cs.ErrorResponse Bind(PlayerRequest player) => new()
    {
        ErrorCode = _accounts.Bind(player.Transaction, player.Session, player.Call.Message<Ts.LoginRequest>()),
    };

    /// <summary>
    /// Unlike Bind, which reports an error code even on success, this answers with no message at
    /// all.
    /// </summary>
    private static IMessage? Unbind(PlayerRequest player)
    {
        Accounts.Unbind(player.Transaction, player.Session, player.Call.Message<Ts.LoginRequest>());
        return null;
    }
}
