using System.Net;

namespace Kavora.Client;

/// <summary>The lobby's first reply brings everything that a player needs to see it.</summary>
public partial class NetworkManager
{
    public static Action<ArrayBuffer>? EnterLobbyTs;
    public static Action? OnLoginToLobbyTs;

    /// <summary>The lobby has let the player in, and all that belongs to him is here.</summary>
    public event Action? Entered;

    /// <summary>The lobby is about to open: the scripts begin what the player finds there, such as purchases and promotions.</summary>
    public void OnLoginToLobby() => Hook(OnLoginToLobbyTs, nameof(OnLoginToLobbyTs))();

    public void EnterCallBack(RequestResultInfo requestResultInfo)
    {
        if (requestResultInfo.HttpStatusCode != HttpStatusCode.OK)
        {
            return;
        }

        IsLoggedIn = true;
        try
        {
            Hook(EnterLobbyTs, nameof(EnterLobbyTs))(requestResultInfo.ResponseBody);
            EnterLobbyCallBack(requestResultInfo);
            if (PlayerData.Instance.LvNum == 0)
            {
                throw new InvalidDataException("the entry of the lobby tells of no player");
            }

            Entered?.Invoke();
        }
        catch
        {
            // Nobody enters a lobby without its data.
            IsLoggedIn = false;
            throw;
        }
    }

    /// <summary>Settings come before the player's record, and that before everything that belongs to the player.</summary>
    public void EnterLobbyCallBack(RequestResultInfo requestResultInfo)
    {
        var entry = requestResultInfo.Read(Ts.EnterLobbyResponse.Parser);
        DispatchData(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, entry.ItemStatus);
        DispatchData(Ts.EnumRequestCmd.CommandSendServerInfoList, entry.ServerInfos);
        DispatchData(Ts.EnumRequestCmd.CommandSendSlotSetList, entry.SlotSet);
        DispatchData(Ts.EnumRequestCmd.CommandSendFixedMap, entry.FixedMap);
        DispatchData(Ts.EnumRequestCmd.CommandSendVipLevelList, entry.VipLevel);
        DispatchData(Ts.EnumRequestCmd.CommandSendShopProductList, entry.ShopProduct);
        DispatchData(Ts.EnumRequestCmd.CommandSendShopLevelRangeList, entry.ShopLevelRange);
        DispatchData(Ts.EnumRequestCmd.CommandSendShopOneTimeOfferList, entry.ShopOneTimeOffer);
        DispatchData(Ts.EnumRequestCmd.CommandSendItemList, entry.ItemList);
        DispatchData(Ts.EnumRequestCmd.CommandSendRankSettingList, entry.RankSetting);
        DispatchData(Ts.EnumRequestCmd.CommandSendPackageList, entry.Package);
        DispatchData(Ts.EnumRequestCmd.CommandSendPlayerInfo, entry.Player);
        DispatchData(Ts.EnumRequestCmd.CommandSendPlayerMapInfo, entry.MapInfo);
        DispatchData(Ts.EnumRequestCmd.CommandSendVipInfo, entry.VipInfo);
        DispatchData(Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, entry.FreeCoinMap);
        DispatchData(Ts.EnumRequestCmd.CommandSendMissionList, entry.Mission);
        DispatchData(Ts.EnumRequestCmd.CommandSendEventList, entry.EventList);
        DispatchData(Ts.EnumRequestCmd.CommandSendMultiplier, entry.Multiplier);
        DispatchData(Ts.EnumRequestCmd.CommandSendStampLevel, entry.StampLevel);
        DispatchData(Ts.EnumRequestCmd.CommandSendStampList, entry.StampYear);
        DispatchData(Ts.EnumRequestCmd.CommandSendStampHistory, entry.StampHistory);
        DispatchData(Ts.EnumRequestCmd.CommandSendDailyTutorialList, entry.DailyTutorial);
        DispatchData(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, entry.OneTimeOffer);
        DispatchData(Ts.EnumRequestCmd.CommandSendPlayerCashBack, entry.CashBack);
        DispatchData(Ts.EnumRequestCmd.CommandSettlePlayerCashBack, entry.SettleCashBack);
        DispatchData(Ts.EnumRequestCmd.CommandSendCustomControlResult, entry.PlayerSelfDeleteInfo);
    }
}
