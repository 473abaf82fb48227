/*
 * Handles the request for a reward and its possible answers. SendCollectRequest adds one listener
 * and asks; a refusal for the mission's status leads to a delayed repeat under that same listener.
 * Land deals with answers the listener does not get, and OnReceiveCollectResponse with the rest. A
 * usable answer goes through Take to the popup and the panel, while failure ends in GiveUp, which
 * closes the popup.
 */
namespace Kavora.Client;

/// <summary>Asks the server for a mission's reward, again while it is not ready to pay, and hands on the answer.</summary>
public sealed partial class DailyMissionAutoCollectSystem
{
    private const float WAIT_RETRY_TIME = 3;
    private const int NEED_RETRY_TIME = 3;

    private int _retryCount;

    /// <summary>
    /// Called once per collection. Repeats go through Ask alone, so that the count survives and the
    /// listener is not added twice.
    /// </summary>
    public void SendCollectRequest()
    {
        _retryCount = 0;
        _networkManager!.AddEventListener(Ts.EnumRequestCmd.CommandMissionCollect, OnReceiveCollectResponse);
        Ask();
    }

    public void OnReceiveCollectResponse(RequestResultInfo requestResultInfo)
    {
        // Stays false when something inside the guard throws, and the popup is then closed without
        // a reward.
        bool isTaken = false;
        ReplyGuard.Take(ClientErrorModuleEnum.DailyMissionAutoCollectSysmtemError, "OnReceiveCollectResponse: ", () =>
        {
            bool isRefused = NetworkManager.CheckIfErrorResponse(requestResultInfo.HttpStatusCode);
            // The listener stays on here, as the repeated request's answer must reach it too. The
            // other answers end the listening.
            if (isRefused && requestResultInfo.Read(Cs.ErrorResponse.Parser).ErrorCode == Cs.EnumErrorCode.MissionStatusUnexpected)
            {
                isTaken = true;
                Run(WaitOnReceiveCollectResponseRetry());
                return;
            }

            StopListening();
            if (isRefused)
            {
                throw new InvalidDataException($"the server refused mission {_collectingMissionID}: {requestResultInfo.Read(Cs.ErrorResponse.Parser)}");
            }

            Take(requestResultInfo.Read(Ts.MissionCollectResponse.Parser));
            isTaken = true;
        });
        if (!isTaken)
        {
            GiveUp();
        }
    }

    private void Ask() => _networkManager!.SendInterfaceSelfHandleErrorResponse(
        HttpInterfaceInfo.MISSION_COLLECT, new Ts.MissionCollectRequest { MissionID = _collectingMissionID }, Land, Ts.EnumRequestCmd.CommandMissionCollect);

    /// <summary>The listener is not told of an answer that cannot be read, nor of one that comes when the machine was left.</summary>
    private void Land(RequestResultInfo reply)
    {
        if (NetworkManager.CheckIfErrorResponse(reply.HttpStatusCode))
        {
            return;
        }

        var collected = ReplyGuard.ReadCredit(reply, Ts.MissionCollectResponse.Parser);
        // Once this component is destroyed its listener is gone, so the coins are credited here.
        // While it lives, a readable answer is left to the listener; crediting it here as well
        // would count it twice.
        if (Destroyed && collected is not null)
        {
            Balance.Add(ServerNumber.Decimal(collected.RewardCoin), 0);
        }
        else if (!Destroyed && collected is null)
        {
            StopListening();
            GiveUp();
        }
    }

    /// <summary>Coins that nothing can show count at once.</summary>
    private void Take(Ts.MissionCollectResponse reply)
    {
        World.Log.Info($"[DailyMissionAutoCollectSystem] collectResponse: {reply}");
        // The index must lie inside the new list: 3 in a list of three missions cannot be shown.
        // The coins are credited before the throw, which then leads to GiveUp.
        if (reply.MissionList is not { } missions || _collectingMissionNum >= missions.List.Count || DailyMissionAutoCollectPopup.Instance is null)
        {
            Balance.Add(ServerNumber.Decimal(reply.RewardCoin), 0);
            throw new InvalidDataException($"the reward of mission {_collectingMissionID} cannot be shown");
        }

        _missionList = missions;
        var reward = new DailyMissionRewardInfo(_collectingMissionNum, reply.RewardCoin, PointsOf(missions.List[_collectingMissionNum].Rewards), reply);
        // Kept before it is sent, so that OnMissionItemCreated can pass it to a row that appears
        // later.
        _rewardInfo = reward;
        NotificationCenter.Notify(DailyMissionEventKey.ON_DAILY_MISSION_COLLECTED, reward);
    }

    /// <summary>
    /// Returns the value of the first "point" entry: a coin entry of "500" followed by a point
    /// entry of "20" gives "20". Null only leaves the popup's points text empty; the coins are
    /// still paid.
    /// </summary>
    private string? PointsOf(string rewards)
    {
        if (MissionText.Rewards(rewards) is not { } all)
        {
            World.Log.Error("[Model_DailyMissionInfo] Rewards is null!", this);
            return null;
        }

        foreach (var reward in all)
        {
            if (reward is null)
            {
                World.Log.Error("[Model_DailyMissionInfo] a dictionary in Rewards is null!", this);
            }
            else if (reward.Type == "point")
            {
                return reward.Value;
            }
        }

        World.Log.Error("[Model_DailyMissionInfo] MissionPointString not found!", this);
        return null;
    }

    private IEnumerator<Wait> WaitOnReceiveCollectResponseRetry()
    {
        // The count goes 0, 1, 2 for three repeats, each after 3 seconds. The fourth refusal finds
        // 3 and gives up, after four requests in all.
        if (_retryCount < NEED_RETRY_TIME)
        {
            yield return WAIT_RETRY_TIME;
            Ask();
            _retryCount++;
            yield break;
        }

        StopListening();
        GiveUp();
    }

    /// <summary>The popup goes without a reward.</summary>
    private void GiveUp()
    {
        _retryCount = 0;
        _isAutoCollect = false;
        if (DailyMissionAutoCollectPopup.Instance is { } popup)
        {
            // Closes the popup by the same way as a finished flight, so its OnGone still ends the
            // collection.
            popup.OnCollectCoin();
        }
    }

    private void StopListening() => _networkManager!.RemoveEventListener(Ts.EnumRequestCmd.CommandMissionCollect, OnReceiveCollectResponse);
}
