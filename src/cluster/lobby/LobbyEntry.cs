/*
 * Builds the big answers that fill the lobby on entering, on returning and at the start of a new
 * day. Enter and Return first pay what is due and then collect the records, so the balance in them
 * includes the payment. Enter sends everything, Return a smaller set, and NewDay a list of pushes
 * without payment or balance. The class keeps no state of its own: each record comes from the
 * feature that owns it, worked out from the account.
 */
namespace Kavora.Cluster;

/// <summary>Everything a client needs to show the lobby, at once. What a player does not have is left out.</summary>
internal sealed class LobbyEntry(
    SettingsRecords settings,
    PlayerRecords players,
    ShopRecords shop,
    FreeCoins freeCoins,
    Missions missions,
    Medals medals,
    Stamps stamps,
    Chests chests,
    CashBack cashBack,
    LuckySevens sevens,
    AccountDeletion deletion)
{
    /// <summary>
    /// Paying has to come first, since Everything reads the account's coins for the player record;
    /// the other way round the client would show a balance without the payment.
    /// </summary>
    public Ts.EnterLobbyResponse Enter(Account account)
    {
        Pay(account);
        return Everything(account);
    }

    /// <summary>
    /// The same order as in Enter holds here, as this answer carries the player record too.
    /// </summary>
    public Ts.ReturnLobbyResponse Return(Account account)
    {
        Pay(account);
        return WhatMayHaveChanged(account);
    }

    /// <summary>What changes with the day, for a player who stays over midnight. The balance is not told, since a round may be under way.</summary>
    public Ts.BatchPopListResponse NewDay(PlayerRequest player) => new()
    {
        PopList =
        {
            player.Session.Push(Ts.EnumRequestCmd.CommandSendSlotSetList, settings.Slots(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendMissionList, missions.List(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendEventList, sevens.EventsOf(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendVipInfo, players.Vip(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, freeCoins.Map(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, chests.State(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendShopOneTimeOfferList, shop.Chests(player.Account)),
            player.Session.Push(Ts.EnumRequestCmd.CommandSendStampList, stamps.Album(player.Account)),
        },
    };

    /// <summary>What has come together in the meantime is in the balance that the client is told.</summary>
    private void Pay(Account account)
    {
        // Both payments go to the account and not into the answer, so they reach the client only
        // as part of the balance.
        cashBack.Pay(account);
        missions.PayWhatWasLeft(account);
    }

    /// <summary>
    /// The fixed settings and the VIP levels are the shared objects of SettingsRecords, not made
    /// for this player, so nothing may change them here. The lists created empty are still set,
    /// which in protobuf differs from a field left null: the client receives them as present but
    /// without entries.
    /// </summary>
    private Ts.EnterLobbyResponse Everything(Account account) => new()
    {
        ItemStatus = cashBack.Items(account),
        ServerInfos = new Ts.ServerInfoList(),
        SlotSet = settings.Slots(account),
        FixedMap = settings.Fixed,
        VipLevel = settings.VipLevels,
        ShopProduct = new Ss.ShopProductList(),
        ShopLevelRange = shop.Offers(account),
        ShopOneTimeOffer = shop.Chests(account),
        ItemList = new Ss.ItemList(),
        RankSetting = new Ss.RankSettingList(),
        Package = new Ss.PackageList { List = { medals.Packages } },
        Player = players.Player(account),
        MapInfo = PlayerValues.Map(account),
        VipInfo = players.Vip(account),
        FreeCoinMap = freeCoins.Map(account),
        Mission = missions.List(account),
        EventList = sevens.EventsOf(account),
        Multiplier = freeCoins.Multiplier(account),
        StampLevel = new Ts.StampLevelList(),
        StampYear = stamps.Album(account),
        StampHistory = Stamps.Unlisted(account),
        DailyTutorial = new Ss.DailyTutorialList(),
        OneTimeOffer = chests.State(account),
        CashBack = cashBack.Record(account),
        PlayerSelfDeleteInfo = deletion.Return(account),
    };

    /// <summary>
    /// Leaves out what Enter has told and a stay in a machine is not expected to alter here: the
    /// fixed settings, the events, the multiplier, the stamps and the cash-back record. A feature
    /// whose sums must be fresh on return needs its record in this list.
    /// </summary>
    private Ts.ReturnLobbyResponse WhatMayHaveChanged(Account account) => new()
    {
        ItemStatus = cashBack.Items(account),
        SlotSetList = settings.Slots(account),
        ShopLvRangeList = shop.Offers(account),
        Player = players.Player(account),
        MapInfo = PlayerValues.Map(account),
        VipInfo = players.Vip(account),
        FreeCoinMap = freeCoins.Map(account),
        Mission = missions.List(account),
        OneTimeOffer = chests.State(account),
    };
}
