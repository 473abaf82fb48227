using Kavora.Host;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine with free games, a meter and a map: what all of these do in the same way.</summary>
public abstract class RoundMainGame(Node node) : SlotMainGame(node)
{
    protected const int Rows = 3;
    private const float SpinsItselfAfter = 1;

    /// <summary>The faces of the visible rows.</summary>
    public int iReelWinFacePos_0 = 2;
    public int iReelWinFacePos_1 = 3;
    public int iReelWinFacePos_2 = 4;

    public bool bPassWaitFreeStart;

    protected override IReelRow Reels => Hub.reelMgr;

    /// <summary>Reels that show the machine's symbols.</summary>
    protected virtual int SymbolReels => Reels.Count;

    protected RoundHub Hub => (RoundHub)slotGameManager;

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    public int GetWinFacePosByNum(int iNum)
    {
        int[] faces = [iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2];
        if (iNum >= 0 && iNum < faces.Length)
        {
            return faces[iNum];
        }

        World.Log.Error("GetWinFacePosByNum 傳入參數錯誤，將回傳0", this);
        return 0;
    }

    public Text_ReelFace FaceAt(int reel, int row) => Hub.reelMgr.m_vecReel[reel].m_vecReelFace[GetWinFacePosByNum(row)];

    /// <summary>Visible faces with such a symbol, and their cells' places, reel by reel from the top.</summary>
    public List<(Text_ReelFace Face, int Place)> Find(Func<int, bool> symbol) =>
    [
        .. from place in Enumerable.Range(0, SymbolReels * Rows)
           let face = FaceAt(place / Rows, place % Rows)
           where symbol(face.m_iReelFaceSymbol)
           select (face, place),
    ];

    /// <summary>Writes on a face what its symbol carries.</summary>
    public abstract void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum);

    /// <summary>Shows the free spins that were won on the way, before they count.</summary>
    protected abstract IEnumerator<Wait> AddFreeSpins();

    /// <summary>Shows what has won the free game and leads to its start.</summary>
    protected abstract IEnumerator<Wait> StartFree();

    /// <summary>Leads to a feature that has spins of its own.</summary>
    protected abstract IEnumerator<Wait> Leave(Gs.EnumGameType feature);

    public override void ShowWinCB()
    {
        if (!Hub.bShowTotalWin)
        {
            base.ShowWinCB();
            return;
        }

        if (Data.decTotalWinNum > 0)
        {
            ShowWin(Data.decTotalWinNum, false);
        }

        bPassCheckState = true;
    }

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        CheckCoinHintShowForCurrentBet();
        Hub.Meter.btnCoinIntro.Interactable = Hub.FeatureBets.Count > 0;
        Hub.Map.btnMapIntro.Interactable = true;
    }

    public override void WaitFreePlayingCB() => base.WaitSpinCB();

    /// <summary>The next free spin starts by itself, unless the player is faster.</summary>
    public override void WaitFreeStartCB()
    {
        SetButton(SpinBtnState.OnlySpin);
        After(SpinsItselfAfter, () =>
        {
            if (slotStateBase.m_slotState == SlotGameState.WaitFreePlaying && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
            {
                BtnCB_Spin();
            }
        });
    }

    public override void WaitFreeCollectClickedCB()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Hub.bShowTotalWin = true;
        bPassShowWin = true;
    }

    public override bool PassWaitFreeStartCB() => bPassWaitFreeStart;

    public override bool PassWaitFreeCollectClickedCB() => Hub.bFreeCollectedCanShowWin;

    public override void BtnCB_MaxBet()
    {
        base.BtnCB_MaxBet();
        CheckCoinHintShowForCurrentBet();
    }

    public override void BtnCB_Positive()
    {
        base.BtnCB_Positive();
        CheckCoinHintShowForCurrentBet();
    }

    public override void BtnCB_Negative()
    {
        base.BtnCB_Negative();
        CheckCoinHintShowForCurrentBet();
    }

    public void CheckCoinHintShowForCurrentBet() => CheckCoinHintShow(Bar.GetCurrentBet(), false);

    /// <summary>Tells on the meter whether it fills with this bet.</summary>
    public void CheckCoinHintShow(decimal bet, bool bFirst) => Hub.Meter.Follow(bet, bFirst);

    /// <summary>A feature that spun the main reels gives them back.</summary>
    public virtual void SetBaseReelCB()
    {
        Hub.reelMgr.m_vecReel.ForEach(reel => reel.m_actWaitStopOver = ReelWaitStopCB);
        foreach (var reel in Hub.reelMgr.m_vecReel.Take(SymbolReels))
        {
            reel.actExtra = ReelFaceExtraInfoCheck;
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetBaseReelCB();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            Hub.Sounds.SoundSystemUpdate();
        }
    }

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        Hub.Data.FeatureBets = [.. GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listFeatureCoins ?? []];
        base.AnalysisAPIEntryResponse(entry);
        if (!TakeRecord(entry.ReconnectInfo ?? new Gs.ReConnectInfo()))
        {
            World.Log.Error("the entry reply holds no record of the machine; it starts fresh", this);
        }
    }

    /// <summary>Keeps the machine's own record of the saved round; false when there is none.</summary>
    protected abstract bool TakeRecord(Gs.ReConnectInfo round);

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        yield return Wait.For(Data.nextGameType switch
        {
            Gs.EnumGameType.GameBase => GoOnBase(),
            Gs.EnumGameType.GameFree => GoOnFree(),
            var feature => Leave(feature),
        });
    }

    /// <summary>A free game is collected, any other round is settled.</summary>
    protected virtual IEnumerator<Wait> GoOnBase()
    {
        if (Hub.bInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
            yield return Seconds(1);
            slotStateBase.m_slotState = SlotGameState.WaitFreeFinish;
            yield break;
        }

        if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            TakeNextTapes();
        }

        slotStateBase.m_slotState = SlotGameState.CollectedMoney;
    }

    /// <summary>Settles a round that leads to something unknown, so that the player can go on.</summary>
    protected IEnumerator<Wait> GoOnAnyway(Gs.EnumGameType unknown)
    {
        World.Log.Error($"the machine knows no game {unknown}; the round is settled", this);
        return GoOnBase();
    }

    protected override void SpinBegins()
    {
        bPassWaitFreeStart = false;
        Hub.Meter.btnCoinIntro.Interactable = false;
        Hub.Map.PutAway();
    }

    /// <summary>The reels run on other tapes from now on.</summary>
    protected virtual void TakeNextTapes()
    {
        if (Data.nextReelTapeTable is { Tapes.Count: > 0 } tapes)
        {
            Reels.SetTapes(tapes);
        }
    }

    private IEnumerator<Wait> GoOnFree()
    {
        bool comesFromOutside = Data.currentGameType != Gs.EnumGameType.GameFree;
        if (comesFromOutside)
        {
            TakeNextTapes();
        }

        if (comesFromOutside && Rounds.CurrRound == 0)
        {
            yield return Wait.For(StartFree());
            yield break;
        }

        if (Rounds.ExtraRound != 0)
        {
            yield return Wait.For(AddFreeSpins());
        }

        GoOnToFreeSpin();
    }

    protected void GoOnToFreeSpin()
    {
        slotStateBase.m_slotState = SlotGameState.WaitFreeStart;
        bPassWaitFreeStart = true;
    }

    /// <summary>Free games that were won on the way count from now on.</summary>
    protected void FoldExtraRounds()
    {
        Rounds.MaxRound += Rounds.ExtraRound;
        Rounds.ExtraRound = 0;
    }

    /// <summary>Takes the interrupted round's bet up again.</summary>
    public void SetRecover()
    {
        Hub.bIsRecover = true;
        SetHome(false);
        Hub.Map.btnMapIntro.Interactable = false;
        Bar.SetTotalBetForRecover(Hub.RoundBet);
        if (Hub.gameJpManager.Exists())
        {
            Hub.gameJpManager.SetJpBase(RecoveredJackpotBet);
        }

        FollowRecovered(Hub.RoundBet);
    }

    /// <summary>What the jackpots of an interrupted round stand for.</summary>
    protected virtual decimal RecoveredJackpotBet => Hub.RoundBet;

    protected virtual void FollowRecovered(decimal bet) => CheckCoinHintShow(bet, true);

    /// <summary>What the interrupted round has won so far.</summary>
    protected void ShowTotal()
    {
        if (Data.decTotalWinNum > 0)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum);
        }
    }
}
