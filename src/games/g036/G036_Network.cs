namespace Kavora.Games.G036;

/// <summary>
/// Sends the choice of a bet and asks who has won besides. A paid spin that the server answers as the first of the Wyrmcrown games is held
/// back until the player has begun them.
/// </summary>
public sealed class G036_Network(Node node, G036_GameManager hub) : FeatureNetwork(node)
{
    private const int ScattersForSuspense = 2;

    private ArrayBuffer? WCX_result;

    /// <summary>Sends the chosen bet, counted from 0.</summary>
    public static Action<int> SendSelectBetRequestTs { get; set; } = index =>
    {
        var machine = G036_GameManager.Instance;
        SlotTransport.NextInput = request => request.G036Input = new Gs.G036Input { BetRank = index + 1 };
        machine.gameNetwork.SendSpinRequest(machine.barBottomGame.m_iBetRangeUse);
    };

    /// <summary>Enters the machine once more and hands on the reply.</summary>
    public Action<Action<ArrayBuffer>> SendEntryCheckSfgRequestTs { get; set; } = static entered => SlotTransport.Enter(entered);

    public bool bHasWCXTempResult => WCX_result is not null;

    /// <summary>What the last check has said: the Wyrmcrown games are won.</summary>
    public bool bRealInWCX { get; private set; }

    /// <summary>Ends with the reply, which holds the new tournament.</summary>
    public Wait SendSelectBetRequest(int iBetIndex)
    {
        SendSelectBetRequestTs(iBetIndex);
        return Wait.Until(() => bReceiveSpinResponse);
    }

    /// <summary>Ends when <see cref="bRealInWCX"/> holds the answer.</summary>
    public Wait SendEntryCheckSfgRequest()
    {
        ArrayBuffer? reply = null;
        SendEntryCheckSfgRequestTs(bytes =>
        {
            if (this.Exists())
            {
                ReceiveEntryCheckSfgResponse(reply = bytes);
            }
        });
        return Wait.While(() => reply is null);
    }

    public override void SendSpinRequest(int iBetLevel)
    {
        if (WCX_result is not { } held)
        {
            base.SendSpinRequest(iBetLevel);
            return;
        }

        WCX_result = null;
        base.FetchSpinResponseArrayBuffer(held);
    }

    public override void FetchSpinResponseArrayBuffer(ArrayBuffer reply)
    {
        var response = Gs.APISpinResponse.Parser.ParseFrom(reply.Bytes);
        if (response.CurrGame != Gs.EnumGameType.GameSuperfree || hub.bInSuperFreeGame)
        {
            base.FetchSpinResponseArrayBuffer(reply);
            return;
        }

        // The reels fall back on what they showed, and the bet that the server has not taken returns.
        WCX_result = reply;
        hub.superFreeGame.SFG_MaxRound = response.G036ExtraInfo?.FgCommonInfo?.MaxRound ?? 0;
        hub.reelMgr.SetResults(slotGameData.bgScreenTable!);
        hub.barTopGame.AddUserMoneyAnimation(hub.barBottomGame.GetCurrentBet(), .5f);
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => hub.gameData.Take(response.G036ExtraInfo);

    protected override void GiveResults(Gs.APISpinResponse response) => hub.reelMgr.SetResults(response.CurrReelScreenTable);

    protected override void TakeRecord(Gs.APISpinResponse response) => hub.gameData.Take(response.G036ExtraInfo);

    protected override int FocusReel(Gs.ReelScreenTable screen) => screen.FocusAfter(G036_GameManager.Scatter, ScattersForSuspense, G036_GameManager.Rows);

    private void ReceiveEntryCheckSfgResponse(ArrayBuffer reply)
    {
        if (reply.Bytes is not { Length: > 0 })
        {
            World.Log.Error("[G036_Network]時間結束接收Entry封包失誤，直接回SFG");
            bRealInWCX = true;
            return;
        }

        var entry = Gs.APIEntryResponse.Parser.ParseFrom(reply.Bytes);
        hub.gameData.Take(entry.ReconnectInfo?.G036ExtraInfo);
        hub.superFreeGame.SFG_MaxRound = hub.Rounds.MaxRound;
        bRealInWCX = entry.NextGame == Gs.EnumGameType.GameSuperfree || hub.Battle.IsGotSfg;
    }
}
