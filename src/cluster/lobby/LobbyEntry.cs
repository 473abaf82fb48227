namespace Kavora.Cluster;

/// <summary>Everything a client needs to show the lobby, at once. What a player does not have is left out.</summary>
internal sealed class LobbyEntry
{
    private readonly SettingsRecords _settings;
    private readonly PlayerRecords _players;
    private readonly ShopRecords _shop;
    private readonly FreeCoins _freeCoins;
    private readonly Missions _missions;
    private readonly Stamps _stamps;
    private readonly Chests _chests;
    private readonly Events _events;

    public LobbyEntry(
        SettingsRecords settings,
        PlayerRecords players,
        ShopRecords shop,
        FreeCoins freeCoins,
        Missions missions,
        Stamps stamps,
        Chests chests,
        Events events)
    {
        _settings = settings;
        _players = players;
        _shop = shop;
        _freeCoins = freeCoins;
        _missions = missions;
        _stamps = stamps;
        _chests = chests;
        _events = events;
    }

    public Ts.EnterLobbyResponse Enter(Account account) => new()
    {
        ItemStatus = new Ts.PlayerItemStatus(),
        ServerInfos = new Ts.ServerInfoList(),
        SlotSet = _settings.Slots(account),
        FixedMap = _settings.Fixed,
        VipLevel = _settings.VipLevels,
        ShopProduct = new Ss.ShopProductList(),
        ShopLevelRange = _shop.Offers,
        ShopOneTimeOffer = _shop.Chests,
        ItemList = new Ss.ItemList(),
        RankSetting = new Ss.RankSettingList(),
        Package = new Ss.PackageList(),
        Player = _players.Player(account),
        MapInfo = PlayerValues.Map(account),
        VipInfo = _players.Vip(account),
        FreeCoinMap = _freeCoins.Map(account),
        Mission = _missions.List(account),
        EventList = _events.List(),
        Multiplier = _freeCoins.Multiplier(account),
        StampLevel = new Ts.StampLevelList(),
        StampYear = _stamps.Album(account),
        StampHistory = Stamps.Unlisted(account),
        DailyTutorial = new Ss.DailyTutorialList(),
        OneTimeOffer = _chests.State(account),
        PlayerSelfDeleteInfo = AccountDeletion.Return(account),
    };

    public Ts.ReturnLobbyResponse Return(Account account) => new()
    {
        ItemStatus = new Ts.PlayerItemStatus(),
        SlotSetList = _settings.Slots(account),
        ShopLvRangeList = _shop.Offers,
        Player = _players.Player(account),
        MapInfo = PlayerValues.Map(account),
        VipInfo = _players.Vip(account),
        FreeCoinMap = _freeCoins.Map(account),
        Mission = _missions.List(account),
        OneTimeOffer = _chests.State(account),
    };
}
