namespace Kavora.Cluster;

/// <summary>Everything a client needs to show the lobby, at once. What a player does not have is left out.</summary>
internal sealed class LobbyEntry
{
    private readonly SettingsRecords _settings;
    private readonly PlayerRecords _players;
    private readonly ShopRecords _shop;
    private readonly FreeCoins _freeCoins;
    private readonly Missions _missions;
    private readonly Medals _medals;
    private readonly Stamps _stamps;
    private readonly Chests _chests;
    private readonly CashBack _cashBack;
    private readonly Events _events;
    private readonly AccountDeletion _deletion;

    public LobbyEntry(
        SettingsRecords settings,
        PlayerRecords players,
        ShopRecords shop,
        FreeCoins freeCoins,
        Missions missions,
        Medals medals,
        Stamps stamps,
        Chests chests,
        CashBack cashBack,
        Events events,
        AccountDeletion deletion)
    {
        _settings = settings;
        _players = players;
        _shop = shop;
        _freeCoins = freeCoins;
        _missions = missions;
        _medals = medals;
        _stamps = stamps;
        _chests = chests;
        _cashBack = cashBack;
        _events = events;
        _deletion = deletion;
    }

    /// <summary>Coins that came back in the meantime are in the balance that the client is told.</summary>
    public Ts.EnterLobbyResponse Enter(Account account)
    {
        _cashBack.Pay(account);
        return Everything(account);
    }

    public Ts.ReturnLobbyResponse Return(Account account)
    {
        _cashBack.Pay(account);
        return WhatMayHaveChanged(account);
    }

    /// <summary>For a player who stays over midnight. No balance is among them, since a round may be under way.</summary>
    public Ts.BatchPopListResponse NewDay(PlayerRequest player) => new()
    {
        PopList =
        {
            player.Session.Push(Ts.EnumRequestCmd.CommandSendMissionList, _missions.List(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendEventList, _events.List()),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendVipInfo, _players.Vip(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, _freeCoins.Map(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, _chests.State(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendShopOneTimeOfferList, _shop.Chests(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendStampList, _stamps.Album(player.Account)),
        },
    };

    private Ts.EnterLobbyResponse Everything(Account account) => new()
    {
        ItemStatus = _cashBack.Items(account),
        ServerInfos = new Ts.ServerInfoList(),
        SlotSet = _settings.Slots(account),
        FixedMap = _settings.Fixed,
        VipLevel = _settings.VipLevels,
        ShopProduct = new Ss.ShopProductList(),
        ShopLevelRange = _shop.Offers(account),
        ShopOneTimeOffer = _shop.Chests(account),
        ItemList = new Ss.ItemList(),
        RankSetting = new Ss.RankSettingList(),
        Package = new Ss.PackageList { List = { _medals.Packages } },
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
        CashBack = _cashBack.Record(account),
        PlayerSelfDeleteInfo = _deletion.Return(account),
    };

    private Ts.ReturnLobbyResponse WhatMayHaveChanged(Account account) => new()
    {
        ItemStatus = _cashBack.Items(account),
        SlotSetList = _settings.Slots(account),
        ShopLvRangeList = _shop.Offers(account),
        Player = _players.Player(account),
        MapInfo = PlayerValues.Map(account),
        VipInfo = _players.Vip(account),
        FreeCoinMap = _freeCoins.Map(account),
        Mission = _missions.List(account),
        OneTimeOffer = _chests.State(account),
    };
}
