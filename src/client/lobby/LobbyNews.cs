namespace Kavora.Client;

/// <summary>Asks for what the way home brings while the player is in the lobby. Coins are seen to arrive wherever he is by then.</summary>
internal sealed class LobbyNews
{
    private const float SecondsToAskAgain = 5;

    /// <summary>All coins that the player had when the news was asked for. What the answer tells beyond has come unseen, whatever he wins or bets meanwhile.</summary>
    private readonly decimal _known = PlayerData.Instance.MoneyNum + PlayerData.Underway;

    private readonly Func<bool> _isOvertaken = LobbyTransport.WatchGifts();

    /// <summary>Coins that nothing has told of roll up on the bar instead of flying in.</summary>
    private bool IsUnnamed { get; init; }

    public static bool IsInLobby => GameManager.Instance!.State == SCENE_STATE.GAME_LOBBY;

    /// <summary>The server may have credited coins that no reply has named. In a machine the next round tells.</summary>
    public static void Ask(bool isUnnamed = false) => CoroutineRunner.Run(AskAtRest(0, isUnnamed));

    /// <summary>None when the answer cannot be read or says nothing. What came with it is still to be asked for.</summary>
    public static Ts.ReturnLobbyResponse? Read(RequestResultInfo answer) =>
        answer.ReadIfAny(Ts.ReturnLobbyResponse.Parser) is { } reply && reply.CalculateSize() > 0 ? reply : null;

    /// <summary>Tells all who listen what the lobby has answered.</summary>
    public static void Store(Ts.ReturnLobbyResponse reply)
    {
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, reply.ItemStatus);
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendSlotSetList, reply.SlotSetList);
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendShopLevelRangeList, reply.ShopLvRangeList);
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendPlayerInfo, reply.Player);
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendPlayerMapInfo, reply.MapInfo);
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendVipInfo, reply.VipInfo);
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, reply.FreeCoinMap);
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendMissionList, reply.Mission);
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, reply.OneTimeOffer);
    }

    /// <summary>
    /// The lobby's next balance brings nothing that is seen to arrive besides: a prize that a game has still to show is credited already, and so
    /// are coins whose answer is on its way.
    /// </summary>
    public static bool IsAtRest => !IsInLobby || (PopupManager.GetInstance().IsScreenFree && LobbyTransport.IsSettled);

    /// <summary>Takes the answer. A machine needs nothing of it but the coins; the rest comes with the next way home.</summary>
    private void Take(RequestResultInfo answer)
    {
        var news = Read(answer);
        if (news is not { } reply || _isOvertaken())
        {
            CoroutineRunner.Run(AskAtRest(news is null ? SecondsToAskAgain : 0, IsUnnamed));
            return;
        }

        decimal more = Math.Max(0, (ServerNumber.DecimalIn(reply.Player?.Coins) ?? 0) - _known);
        var data = PlayerData.Instance;
        decimal before = data.MoneyNum;
        if (IsInLobby)
        {
            Store(reply);
        }

        data.MoneyNum = before;
        if (IsUnnamed)
        {
            Balance.Add(more, 1);
        }
        else
        {
            data.MoneyNum += more;
            Balance.Arrives(more, null);
        }

        LeftRewards.TellPaid(more);
    }

    private static IEnumerator<Wait> AskAtRest(float seconds, bool isUnnamed)
    {
        yield return seconds;

        // On the way into a machine its bar is still to come.
        yield return Wait.Until(static () => !RunningGame.IsUnderway && IsAtRest);
        if (IsInLobby)
        {
            var news = new LobbyNews { IsUnnamed = isUnnamed };
            GameManager.Instance!.GetNetworkManager()!.SendInterface(HttpInterfaceInfo.RETURN_LOBBY, null, news.Take);
        }
        else
        {
            BarTopGame.Instance?.ExpectUntold();
        }
    }
}
