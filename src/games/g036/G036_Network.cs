using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G036;

/// <summary>
/// Sends the choice of a bet and asks who has won besides. A paid spin that the server answers as the first of the Wyrmcrown games is held
/// back until the player has begun them.
/// </summary>
public sealed class G036_Network(Node node, G036_GameManager hub) : FeatureNetwork(node)
{
    private const int ScattersForSuspense = 2;

    private ArrayBuffer? _wcxResult;

    /// <summary>Sends the chosen bet, counted from 0.</summary>
    public static Action<int> SendSelectBetRequestTs { get; set; } = index =>
        G036_GameManager.Instance.gameNetwork.SendStep(request => request.G036Input = new Gs.G036Input { BetRank = index + 1 });

    /// <summary>Enters the machine once more and hands the reply to <see cref="ReceiveEntryCheckSfgResponse"/>.</summary>
    public static Action SendEntryCheckSfgRequestTs { get; set; } = static () =>
    {
        var link = G036_GameManager.Instance.gameNetwork;
        SlotTransport.Enter(reply =>
        {
            if (link.Exists())
            {
                link.ReceiveEntryCheckSfgResponse(reply);
            }
        });
    };

    /// <summary>The answer to the entry check is here.</summary>
    public bool bReceiveEntryCheckSfgResponse { get; private set; }

    /// <summary>What the last check has said: the Wyrmcrown games are won.</summary>
    public bool bRealInWCX { get; private set; }

    public bool bHasWCXTempResult => _wcxResult is not null;

    /// <summary>The bets of the ranks, when a new level has brought others.</summary>
    public List<string> LevelUpNewBet { get; } = [];

    /// <summary>Ends with the reply, which holds the new tournament.</summary>
    public Wait SendSelectBetRequest(int iBetRank)
    {
        SendSelectBetRequestTs(iBetRank);
        return Wait.Until(() => bReceiveSpinResponse);
    }

    /// <summary>Ends when <see cref="bRealInWCX"/> holds the answer.</summary>
    public Wait SendEntryCheckSfgRequest()
    {
        bReceiveEntryCheckSfgResponse = false;
        SendEntryCheckSfgRequestTs();
        return Wait.Until(() => bReceiveEntryCheckSfgResponse);
    }

    public override void SendSpinRequest(int iBetLevel)
    {
        if (bHasWCXTempResult)
        {
            SendFakeSpinRequest();
        }
        else
        {
            base.SendSpinRequest(iBetLevel);
        }
    }

    /// <summary>The reply that was held back is that of this spin.</summary>
    public void SendFakeSpinRequest()
    {
        if (_wcxResult is { } held)
        {
            _wcxResult = null;
            base.FetchSpinResponseArrayBuffer(held);
        }
    }

    public override void FetchSpinResponseArrayBuffer(ArrayBuffer reply)
    {
        var response = Gs.APISpinResponse.Parser.ParseFrom(reply.Bytes);
        bool isUnasked = response.CurrGame == GameSuperfree && !hub.mainGame.bIsClieckWCXStart;
        if (isUnasked && slotGameData.nextGameType == GameBase)
        {
            // The server has not taken the bet of this spin.
            hub.barTopGame.AddUserMoneyAnimation(hub.barBottomGame.GetCurrentBet(), .5f);
        }

        if (isUnasked && response.NextGame == GameSuperfree)
        {
            _wcxResult = reply;
            hub.superFreeGame.SFG_MaxRound = response.G036ExtraInfo?.FgCommonInfo?.MaxRound ?? 0;
            hub.mainGame.FianlEndStopReelRun();
        }
        else if (response.PlayerUpdate is { CurrLv: > 0 })
        {
            base.FetchSpinResponseArrayBuffer(reply);
        }
        else
        {
            hub.gameData.Take(response.G036ExtraInfo ?? throw new InvalidDataException("the reply tells neither of the player nor of the tournament"));
            bReceiveSpinResponse = true;
        }
    }

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.PlayerUpdate.MachineFeatureBet.Count > 0)
        {
            LevelUpNewBet.Clear();
            LevelUpNewBet.AddRange(response.PlayerUpdate.MachineFeatureBet);
        }
    }

    /// <summary>Without an answer the player is let into the Wyrmcrown games.</summary>
    public void ReceiveEntryCheckSfgResponse(ArrayBuffer? replyArrayBuffer)
    {
        bRealInWCX = true;
        bReceiveEntryCheckSfgResponse = true;
        if (replyArrayBuffer?.Bytes is not { Length: > 0 } bytes)
        {
            World.Log.Error("[G036_Network]時間結束接收Entry封包失誤，直接回SFG");
            return;
        }

        var entry = Gs.APIEntryResponse.Parser.ParseFrom(bytes);
        var info = entry.ReconnectInfo?.G036ExtraInfo;
        var battle = info?.Battle ?? new();
        hub.betManager.SetFeatureBet(info);
        if (entry.NextGame != GameSuperfree && !battle.IsGotSfg)
        {
            bRealInWCX = false;
            hub.battleEventManager.SetEndTimerAndRun(battle.QualifyingBegin, battle.FinalBegin, battle.FinalEnd);
        }
        else if (info?.FgCommonInfo is { MaxRound: > 0 and var games })
        {
            hub.superFreeGame.SFG_MaxRound = games;
        }
    }

    protected override void GiveResults(Gs.APISpinResponse response) => hub.cells.SetResults(response.CurrReelScreenTable);

    protected override int FocusReel(Gs.ReelScreenTable screen) => screen.FocusAfter(G036_GameManager.Scatter, ScattersForSuspense, G036_GameManager.Rows);
}
