namespace Kavora.Cluster;

/// <summary>Everything a client needs to show the lobby, at once.</summary>
internal sealed class LobbyEntry
{
    readonly SettingsRecords m_settings;
    readonly PlayerRecords m_players;

    public LobbyEntry(SettingsRecords settings, PlayerRecords players)
    {
        m_settings = settings;
        m_players = players;
    }

    public Ts.EnterLobbyResponse Enter(Account account) => new()
    {
        ItemStatus = new Ts.PlayerItemStatus(),
        ServerInfos = new Ts.ServerInfoList(),
        SlotSet = m_settings.Slots(account),
        FixedMap = m_settings.Fixed,
        VipLevel = m_settings.VipLevels,
        ShopProduct = new Ss.ShopProductList(),
        ShopLevelRange = new Ts.ShopLevelRangeList(),
        ShopOneTimeOffer = new Ts.ShopOneTimeOfferList(),
        ItemList = new Ss.ItemList(),
        RankSetting = new Ss.RankSettingList(),
        Package = new Ss.PackageList(),
        Player = m_players.Player(account),
        MapInfo = new Ts.PlayerMapInfo(),
        VipInfo = m_players.Vip(account),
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
        SlotSetList = m_settings.Slots(account),
        ShopLvRangeList = new Ts.ShopLevelRangeList(),
        Player = m_players.Player(account),
        MapInfo = new Ts.PlayerMapInfo(),
        VipInfo = m_players.Vip(account),
        FreeCoinMap = new Ts.PlayerFreeCoinMap(),
        Mission = new Ts.MissionDataList(),
        OneTimeOffer = new Ts.OneTimeOfferResponse(),
    };
}
