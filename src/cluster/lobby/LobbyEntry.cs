namespace Kavora.Cluster;

/// <summary>Everything a client needs to show the lobby, at once.</summary>
internal sealed class LobbyEntry
{
    private readonly SettingsRecords _settings;
    private readonly PlayerRecords _players;

    public LobbyEntry(SettingsRecords settings, PlayerRecords players)
    {
        _settings = settings;
        _players = players;
    }

    public Ts.EnterLobbyResponse Enter(Account account) => new()
    {
        ItemStatus = new Ts.PlayerItemStatus(),
        ServerInfos = new Ts.ServerInfoList(),
        SlotSet = _settings.Slots(account),
        FixedMap = _settings.Fixed,
        VipLevel = _settings.VipLevels,
        ShopProduct = new Ss.ShopProductList(),
        ShopLevelRange = new Ts.ShopLevelRangeList(),
        ShopOneTimeOffer = new Ts.ShopOneTimeOfferList(),
        ItemList = new Ss.ItemList(),
        RankSetting = new Ss.RankSettingList(),
        Package = new Ss.PackageList(),
        Player = _players.Player(account),
        MapInfo = new Ts.PlayerMapInfo(),
        VipInfo = _players.Vip(account),
        FreeCoinMap = new Ts.PlayerFreeCoinMap(),
        Mission = new Ts.MissionDataList(),
        EventList = new Ts.EventList { EventList_ = new Ss.EventList() },
        Multiplier = new Ts.Multiplier { MulLv = 1, Mul = 1, LvUpNeed = 10 },
        StampLevel = new Ts.StampLevelList(),
        StampYear = new Ts.StampYear(),
        StampHistory = new Ts.StampHistory(),
        DailyTutorial = new Ss.DailyTutorialList(),
        OneTimeOffer = new Ts.OneTimeOfferResponse(),
        CashBack = new Ts.PlayerCashBack(),
        SettleCashBack = new Ts.SettleCashBackResponse(),
        PlayerSelfDeleteInfo = new Ts.PlayerSelfDelete { PlayerId = account.Id },
    };

    public Ts.ReturnLobbyResponse Return(Account account) => new()
    {
        ItemStatus = new Ts.PlayerItemStatus(),
        SlotSetList = _settings.Slots(account),
        ShopLvRangeList = new Ts.ShopLevelRangeList(),
        Player = _players.Player(account),
        MapInfo = new Ts.PlayerMapInfo(),
        VipInfo = _players.Vip(account),
        FreeCoinMap = new Ts.PlayerFreeCoinMap(),
        Mission = new Ts.MissionDataList(),
        OneTimeOffer = new Ts.OneTimeOfferResponse(),
    };
}
