using System.Globalization;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>The listeners that stay for the whole run: they fill the player's and the games' data.</summary>
public partial class NetworkManager
{
    /// <summary>Set by whoever wants to know that a record of free coins was stored.</summary>
    public Action? actFreeCoinMap;
    public Action? m_MissionCallBack;
    public Action? m_MultiplierCallBack;

    private void RegisterPersistentListeners()
    {
        Keep(Ts.EnumRequestCmd.CommandSendSlotSetList, Ss.SlotSetList.Parser, "slotSetList", list =>
        {
            PlayerData.Instance.slotSetList = list;
            PlayerData.Instance.OnRecvSlotList(list);
        });
        Keep(Ts.EnumRequestCmd.CommandSendFixedMap, Ss.FixedMap.Parser, "fixedMap", map => GameData.Instance.GetFixedMapDataManager().SetMap(map));
        Keep(Ts.EnumRequestCmd.CommandSendVipLevelList, Ss.VipLevelList.Parser, "[DEBUG] vipLevelList", list => GameData.Instance.pb_vipLevelList = list);
        Keep(Ts.EnumRequestCmd.CommandSendItemList, Ss.ItemList.Parser, "ItemList", list => GameData.Instance.FetchItemData(list));
        Keep(
            Ts.EnumRequestCmd.CommandSendRankSettingList,
            Ss.RankSettingList.Parser,
            "RankSettingList",
            list => GameData.Instance.FetchRankingSettingData(list));
        Keep(Ts.EnumRequestCmd.CommandSendPackageList, Ss.PackageList.Parser, "PackageList", list => GameData.Instance.FetchPackageData(list));

        // The player's record holds the access token, so it never goes to the log.
        Keep(Ts.EnumRequestCmd.CommandSendPlayerInfo, Ts.Player.Parser, null, OnPlayer);
        Keep(Ts.EnumRequestCmd.CommandSendPlayerMapInfo, Ts.PlayerMapInfo.Parser, "PlayerMapInfo", map => PlayerData.Instance.playerMapInfo = map);
        Keep(Ts.EnumRequestCmd.CommandSendVipInfo, Ts.VipInfo.Parser, "[DEBUG] vipInfo", vip => PlayerData.Instance.vipInfo = vip);
        Keep(Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, Ts.PlayerFreeCoinMap.Parser, "freeCoinMap", map =>
        {
            GameData.Instance.FetchFreeCoinMap(map);
            actFreeCoinMap?.Invoke();
        });
        Keep(Ts.EnumRequestCmd.CommandSendMissionList, Ts.MissionDataList.Parser, "missionDataAll", list =>
        {
            GameData.Instance.MissionDataList = list;
            m_MissionCallBack?.Invoke();
        });
        Keep(Ts.EnumRequestCmd.CommandSendEventList, Ts.EventList.Parser, "EventList", list => PlayerData.Instance.SetupEventList(list));
        Keep(Ts.EnumRequestCmd.CommandSendMultiplier, Ts.Multiplier.Parser, null, multiplier =>
        {
            GameData.Instance.mulitplier = multiplier;
            m_MultiplierCallBack?.Invoke();
        });
        Keep(Ts.EnumRequestCmd.CommandSendMiniGameUpdateProgress, Ts.MiniGameUpdateProgress.Parser, "MiniGameUpdateProgress");
        Keep(Ts.EnumRequestCmd.CommandGetMiniGameDifficulty, Ts.MiniGameDifficultyBoard.Parser, "MiniGameDifficultyBoard");
        Keep(Ts.EnumRequestCmd.CommandSendMiniGameGetItems, Ts.MiniGameGetItemResponse.Parser, "MiniGameGetItemResponse");
        Keep(Ts.EnumRequestCmd.CommandGetMiniGameInfo, Ts.MiniGameInfo.Parser, "MiniGameInfo");
        Keep(Ts.EnumRequestCmd.CommandSendPlayMiniGameResult, Ts.MiniGameInfo.Parser, "MiniGameInfo");
        Keep(Ts.EnumRequestCmd.CommandSendCollectMiniGameResult, Ts.MiniGameInfo.Parser, "MiniGameInfo");
        Keep(Ts.EnumRequestCmd.CommandSendDailyTutorialList, Ss.DailyTutorialList.Parser, "dailyTutorialList");
    }

    private void Keep<T>(Ts.EnumRequestCmd command, MessageParser<T> parser, string? title, Action<T>? store = null)
        where T : IMessage<T> =>
        AddEventListener(command, reply =>
        {
            var record = reply.Read(parser);
            if (title is not null)
            {
                NetLog.Record(title, record);
            }

            store?.Invoke(record);
        });

    private void OnPlayer(Ts.Player player)
    {
        LocalStorage.SetString("SN", player.SN.ToString(CultureInfo.InvariantCulture));
        GameData.Instance.pb_player = player;
        var data = PlayerData.Instance;
        data.SerialNumber = player.SN;
        data.UserId = player.ID;
        World.Log.Warning($"UserID : {player.ID}");
        data.MoneyNum = ServerNumber.Decimal(player.Coins) - PlayerData.Underway;
        data.LvNum = (int)player.LV;
        data.currentLvExpNum = ServerNumber.Decimal(player.CurrentLvExp);
        data.currentLvMaxExpNum = ServerNumber.Decimal(player.CurrentLvExpMax);
        data.playerLevel = player.CurrLevel;
        data.playerLevelNext = player.NextLevel;
        GameData.Instance.GetGameSlotDataManager().UpdateBaseBetList(player.BetLevel.MapBetValue, player.BetLevel.BetLength);
    }
}
