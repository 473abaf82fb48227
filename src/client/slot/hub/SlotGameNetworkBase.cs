namespace Kavora.Client;

/// <summary>
/// The spin and collect link of a game. Its requests lead through the scripts to <see cref="SlotTransport"/>, which clears the matching
/// "received" flag when it sends and brings the reply's bytes on a later frame.
/// </summary>
public abstract class SlotGameNetworkBase(Node node) : Component(node)
{
    /// <summary>Sends a spin for a place in the bottom bar's bet list.</summary>
    public static Action<int>? SendSpinRequestTs;

    public static Action? SendCollectRequestTs;

    [Scene] public ISlotGameData slotGameData = null!;
    [Scene] public ISlotGameManager slotGameManager = null!;

    /// <summary>A reply of this visit has been taken.</summary>
    private bool _hasPlayed;

    public bool bReceiveSpinResponse { get; set; }

    public bool bReceiveCollectResponse { get; set; }

    public event Action? OnReceiveSpinResponse;

    public event Action? OnReceiveCollectResponse;

    public virtual void SendSpinRequest(int iBetLevel)
    {
        if (SendSpinRequestTs is not { } send)
        {
            throw new InvalidOperationException("a spin is sent before the scripts have set SendSpinRequestTs");
        }

        send(iBetLevel);
    }

    /// <summary>A step of a feature goes out as a spin, with what the player has chosen.</summary>
    public void SendStep(Action<Gs.APISpinRequest>? input = null)
    {
        SlotTransport.NextInput = input;
        SendSpinRequest(slotGameManager.barBottomGame.m_iBetRangeUse);
    }

    /// <summary>Waits until the last spin or step is answered.</summary>
    public Wait Reply() => Wait.Until(() => bReceiveSpinResponse);

    public void SendCollectRequest()
    {
        if (SendCollectRequestTs is not { } send)
        {
            throw new InvalidOperationException("a collect is sent before the scripts have set SendCollectRequestTs");
        }

        send();
    }

    /// <summary>Waits until the last collect is answered.</summary>
    public Wait CollectReply() => Wait.Until(() => bReceiveCollectResponse);

    public virtual void FetchSpinResponseArrayBuffer(ArrayBuffer reply)
    {
        var spin = Gs.APISpinResponse.Parser.ParseFrom(reply.Bytes);
        Require(spin.PlayerUpdate, spin.CollectWin, spin.CurrentBetCoins, spin.CurrentWin, spin.TotalWin, spin.BigWinCoins);
        CellPlaces.Complete(spin);
        SetPlayerUpdate(spin.PlayerUpdate);
        FetchSpinResponseResult(spin);
        _hasPlayed = bReceiveSpinResponse = true;
        Log("SpinAck", spin);
    }

    public void FetchCollectResponseArrayBuffer(ArrayBuffer reply)
    {
        var collect = Gs.APICollectResponse.Parser.ParseFrom(reply.Bytes);
        Require(collect.PlayerUpdate, collect.CollectWin, collect.CurrentBetCoins, collect.CurrentWin, collect.TotalWin, collect.BigWinCoins);
        CellPlaces.Complete(collect);
        SetPlayerUpdate(collect.PlayerUpdate);
        UpdateSlotGameDataByCollectResponse(collect);
        NotifyReceiveCollectResponse();
        FetchCollectResponseResult(collect);
        _hasPlayed = bReceiveCollectResponse = true;
        Log("CollectAck", collect);
    }

    /// <summary>
    /// The server has nothing to pay: what seemed to wait was paid before. The round stands as it was; one that was over before this visit has
    /// its total in the balance.
    /// </summary>
    public void FindNothingToCollect()
    {
        (slotGameData.collectGameType, slotGameData.decCollectGameWin) = (Gs.EnumCollectGameType.CollectNone, 0);
        SetBigWin(Gs.EnumBigWinType.BigwinNone, "");
        if (!_hasPlayed && slotGameData.nextGameType == Gs.EnumGameType.GameBase)
        {
            slotGameData.decTotalWinNum = 0;
        }

        NotifyReceiveCollectResponse();
        bReceiveCollectResponse = true;
    }

    /// <summary>The game's own part: it calls <see cref="SetSpinResponseGameData"/> first, then gives the reels their results.</summary>
    public abstract void FetchSpinResponseResult(Gs.APISpinResponse response);

    public abstract void FetchCollectResponseResult(Gs.APICollectResponse response);

    /// <summary>Takes over level, experience and bets, unless the record says nothing of the player. The coins are the bars' own business.</summary>
    public void SetPlayerUpdate(Gs.PlayerUpdInfo? info)
    {
        if (info is not { CurrLv: > 0 })
        {
            return;
        }

        var player = PlayerData.Instance;
        player.PlayerUpdInfo = info;
        player.LvNum = (int)info.CurrLv;
        player.currentLvExpNum = ServerNumber.Decimal(info.CurrLvNowExp);
        player.currentLvMaxExpNum = ServerNumber.Decimal(info.CurrLvMaxExp);
        player.playerNextLevelReward = info.NextLvReward;
        if (info.MapBetValue.Count > 0)
        {
            var bets = GameData.Instance.GetGameSlotDataManager();
            bets.UpdateBaseBetList(info.MapBetValue, info.BetLength);
            bets.UpdateCurrentSlotBetList();
            slotGameManager.barBottomGame.m_vecBetRange = bets.listFinalBets;
        }

        slotGameManager.barTopGame.SetUserExp(info);
    }

    public void SetSpinResponseGameData(Gs.APISpinResponse response)
    {
        UpdateSlotGameDataBySpinResponse(response);
        NotifyReceiveSpinResponse();
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            NotifyEnterBaseGame();
        }
    }

    public void UpdateSlotGameDataBySpinResponse(Gs.APISpinResponse response)
    {
        var data = slotGameData;
        data.currentGameType = response.CurrGame;
        data.nextGameType = response.NextGame;
        data.nextReelTapeTable = response.NextReelTapeTable;
        Take(response);
        SetBigWin(response.BigWinType, response.BigWinCoins);
        if (data.currentGameType == Gs.EnumGameType.GameBase)
        {
            data.bgScreenTable = data.currentScreenTable;
        }
    }

    public void UpdateSlotGameDataByCollectResponse(Gs.APICollectResponse response)
    {
        var data = slotGameData;
        data.currentGameType = response.CurrGame;
        data.nextGameType = response.NextGame;
        data.collectGameType = response.CollectGame;
        data.decCollectGameWin = ServerNumber.Decimal(response.CollectWin);
        data.decCurrentBetCoins = ServerNumber.Decimal(response.CurrentBetCoins);
        data.decWinNum = ServerNumber.Decimal(response.CurrentWin);
        data.decTotalWinNum = ServerNumber.Decimal(response.TotalWin);
        SetBigWin(response.BigWinType, response.BigWinCoins);
    }

    /// <summary>Takes up an interrupted round. Kinds of game and tapes come from the entry reply itself.</summary>
    public void UpdateSlotGameDataByReconnectInfo(Gs.ReConnectInfo info)
    {
        slotGameData.reConnectInfo = info;
        slotGameData.bgScreenTable = info.BgReelScreenTable;
        Take(info);
    }

    public void NotifyReceiveSpinResponse() => OnReceiveSpinResponse?.Invoke();

    public void NotifyReceiveCollectResponse() => OnReceiveCollectResponse?.Invoke();

    public void NotifyEnterBaseGame() => NotificationCenter.Notify(SlotEventKey.SlotReceiveSpinResponseInBaseGame);

    /// <summary>Reads every amount before anything is applied, so that a broken reply changes nothing.</summary>
    private static void Require(Gs.PlayerUpdInfo? player, params ReadOnlySpan<string> amounts)
    {
        foreach (string amount in amounts)
        {
            ServerNumber.Decimal(amount);
        }

        if (player is { CurrLv: > 0 })
        {
            ServerNumber.Decimal(player.CurrLvNowExp);
            ServerNumber.Decimal(player.CurrLvMaxExp);
        }
    }

    private void Take(Gs.IRoundRecord round)
    {
        var data = slotGameData;
        data.collectGameType = round.CollectGame;
        data.decCollectGameWin = data.decWinNumForCheckRate = ServerNumber.Decimal(round.CollectWin);
        data.currentScreenInitTable = round.CurrReelScreenInitTable;
        data.currentScreenScoreTable = round.CurrReelScreenScoreTable;
        data.currentScreenTable = round.CurrReelScreenTable;
        data.commonBuffList_Begin = round.CurrBuffBeginList;
        data.commonBuffList_Run = round.CurrBuffRunList;
        data.commonBuffList_End = round.CurrBuffEndList;
        data.commonBuffList_Remove = round.CurrBuffRemoveList;
        data.vecWinFacePos = round.WinTables;
        data.winAllFacePos = round.AllWinTable;
        data.mapWinSpGame = round.LastSpGameRec;
        data.lastHitGameRec = round.LastHitGameRec;
        data.screenChildList = round.ScreenChildList;
        data.wheelGameList = round.WheelGameList;
        data.sumSymbolCountMap = round.SumSymbolCountMap;
        data.progressScreenList = round.ProgressScreenList;
        data.roundTag = round.RoundTag;
        data.decCurrentBetCoins = ServerNumber.Decimal(round.CurrentBetCoins);
        data.decWinNum = ServerNumber.Decimal(round.CurrentWin);
        data.bCurrentScreenLock = round.CurrentScreenLock;
        data.decTotalWinNum = ServerNumber.Decimal(round.TotalWin);
    }

    private void SetBigWin(Gs.EnumBigWinType type, string coins)
    {
        slotGameData.bigWinType = type;
        if (coins.Length > 0)
        {
            slotGameData.decBigWinTypeWin = ServerNumber.Decimal(coins);
        }
    }

    private void Log(string what, Google.Protobuf.IMessage reply)
    {
        if (World.Log.OutputOn && GlobalDefine.IsTestEnvironment())
        {
            World.Log.Info($"{what}: {reply}");
        }
    }
}
