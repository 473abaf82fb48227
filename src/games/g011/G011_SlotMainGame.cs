using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G011;

/// <summary>The base game: the way into features and back, also after a break.</summary>
public sealed partial class G011_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 0;

    private const int CoinsAtFeatureBet = 5;

    public G011_GameManager g011gm;

    private readonly ReelSuspense _suspense;

    public static G011_SlotMainGame Instance => Only<G011_SlotMainGame>.Instance;

    protected override AudioSourceCtrl Music =>
        Sounds.Entry(g011gm.bInFreeGame || g011gm.bInSuperFreeGame ? G011_SoundSystem.Music.G011_BGM_FreeGames : G011_SoundSystem.Music.G011_BGM_Main);

    private new G011_GameData Data => g011gm.gameData;

    private G011_SoundSystem Sounds => g011gm.soundSystem;

    private G011_CollectBonusPanelMgr Houses => g011gm.housePanel;

    public override void WaitSpinCB()
    {
        Sounds.BringIn(Music);
        base.WaitSpinCB();
    }

    public override void BtnCB_Spin()
    {
        if (!Houses.IsOpen)
        {
            base.BtnCB_Spin();
        }
    }

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        Houses.btnHouse_Base.Interactable = Bar.m_SpinBtnType == SpinBtnState.WaitSpin;
    }

    public override void BtnCB_MaxBet()
    {
        base.BtnCB_MaxBet();
        CheckVoltarisObjTriggerShow();
    }

    public override void BtnCB_Positive()
    {
        base.BtnCB_Positive();
        CheckVoltarisObjTriggerShow();
    }

    public override void BtnCB_Negative()
    {
        base.BtnCB_Negative();
        CheckVoltarisObjTriggerShow();
    }

    public override void CollectedMoneyCB()
    {
        bool isFromHouse = g011gm.bFromHouse || Data.currentGameType == Gs.EnumGameType.GameSuperfree;
        g011gm.bFromHouse = false;
        base.CollectedMoneyCB();
        CheckVoltarisObjTriggerShow();
        Sounds.BringIn(Music);
        Houses.btnHouse_Base.Interactable = IsByHand;
        if (isFromHouse)
        {
            Houses.ShowPageInState(false);
        }
    }

    public override void SetRecover()
    {
        Houses.btnHouse_Base.Interactable = false;
        g011gm.bFromHouse = Data.extraInfo.IsChessFromHouse || Data.extraInfo.IsRerivevFromHouse;
        base.SetRecover();
        CheckVoltarisTriggerObj(g011gm.RoundBet);
        ShowTotal();
    }

    public void CheckVoltarisObjTriggerShow() => CheckVoltarisTriggerObj(Bar.GetCurrentBet());

    public void CheckVoltarisTriggerObj(decimal bet) =>
        g011gm.green.ShowHint(Data.vecFeatureBet is [var lowest, ..] && bet >= lowest ? CoinsAtFeatureBet : CoinsAtFeatureBet + 1);

    /// <summary>Goes on with whatever the last reply has announced.</summary>
    internal void ChooseNext()
    {
        slotStateBase.m_slotState = SlotGameState.CheckState;
        bPassCheckState = true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G011_SlotMainGame>.Enter(this);
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => false;

    protected override void TakeNextTapes() => g011gm.Columns.TakeTapes(Data.nextReelTapeTable);

    protected override void SpinBegins() => Houses.btnHouse_Base.Interactable = false;

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        Data.FeatureBets = [.. GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listFeatureCoins ?? []];
        Data.Take(entry.ReconnectInfo?.G011ExtraInfo);
    }

    protected override void Open()
    {
        TakeNextTapes();
        SetReelCB();
        SetReelFace();
        g011gm.freeGame.listPageLock = [.. Data.Houses.PageLocker];
        Houses.SetPanelInfo();
        Action? recover = Data.nextGameType switch
        {
            Gs.EnumGameType.GameVoltaris => g011gm.voltaris.VoltarisRecover,
            Gs.EnumGameType.GameFennwick => g011gm.mapGame.MapGameRecover,
            _ when Data.collectGameType != Gs.EnumCollectGameType.CollectNone => g011gm.voltaris.VoltarisCollectRecover,
            _ when Rounds.MaxRound > 0 => g011gm.freeGame.FreeRecover,
            _ => null,
        };
        if (recover is null)
        {
            StartFresh();
            CheckVoltarisObjTriggerShow();
            Sounds.Keep(Music);
            return;
        }

        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        recover();
        slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        var feature = Data.nextGameType switch
        {
            Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree => LeaveForFree(),
            Gs.EnumGameType.GameVoltaris => LeaveForRespin(),
            Gs.EnumGameType.GameFennwick => LeaveForMap(),
            _ => null,
        };
        if (feature is not null)
        {
            ClearWins();
            SetHome(false);
            yield return Wait.For(feature);
        }
        else if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            TakeNextTapes();
        }

        slotStateBase.m_slotState = feature is null ? SlotGameState.CollectedMoney : SlotGameState.WaitShowSpecialStart;
    }

    private IEnumerator<Wait> LeaveForFree()
    {
        yield return Seconds(.5f);
        g011gm.freeGame.SetSpecialCB();
    }

    private IEnumerator<Wait> LeaveForRespin()
    {
        Sounds.FadeOut(Music);
        if (Data.currentGameType == Gs.EnumGameType.GameBase)
        {
            yield return Seconds(1);
            Play(SlotCommonAudioSource.SE_Slot_Alarm);
            foreach (int cell in CellColumns.All.Where(HasCoin))
            {
                g011gm.winSymbolAniSystem.Play(cell, SymbolMotions.Win);
            }

            yield return Seconds(2);
            ClearWins();
        }

        g011gm.voltaris.SetSpecialCB();
    }

    private IEnumerator<Wait> LeaveForMap()
    {
        Sounds.FadeOut(Music);
        if (Data.currentGameType == Gs.EnumGameType.GameBase)
        {
            g011gm.winSymbolAniSystem.showWinFace = Data.TriggerOf(Gs.EnumGameType.GameBase, Gs.EnumGameType.GameFennwick)?.HitWinTable;
            g011gm.winSymbolAniSystem.ShowScatterAni();
            yield return Seconds(2);
            Play(SlotCommonAudioSource.SE_Slot_Alarm);
            yield return Seconds(.5f);
            ClearWins();
        }

        g011gm.mapGame.MapGameInit();
    }
}
