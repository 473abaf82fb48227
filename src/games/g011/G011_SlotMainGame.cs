using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G011;

/// <summary>The base game: the way into features and back, also after a break.</summary>
public sealed partial class G011_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 0;

    public G011_GameManager g011gm;

    private readonly ReelSuspense _suspense;

    public static G011_SlotMainGame Instance => SceneSingleton<G011_SlotMainGame>.Instance;

    protected override AudioSourceCtrl Music =>
        Sounds.Entry(g011gm.bInFreeGame || g011gm.bInSuperFreeGame ? G011_SoundSystem.Music.G011_BGM_FreeGames : G011_SoundSystem.Music.G011_BGM_Main);

    protected override ResumeRow[] Resumes =>
    [
        new(GameVoltaris, null, null, () => g011gm.voltaris.Begin(Phase.Play)),
        new(null, CollectG011Voltaris, null, () => g011gm.voltaris.Begin(Phase.Collect)),
        new(GameBase, null, null, ResumeFreeSets, When: () => Rounds.CurrRound > 0),
        new(GameFree, null, null, ResumeFreeSets),
        new(GameSuperfree, null, null, ResumeFreeSets),
        new(GameFennwick, null, null, () => g011gm.mapGame.Begin(Phase.Play)),
    ];

    private new G011_GameData Data => g011gm.gameData;

    private G011_SoundSystem Sounds => g011gm.soundSystem;

    private G011_CollectBonusPanelMgr Houses => g011gm.housePanel;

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

    public override void CollectedMoneyCB()
    {
        bool isFromHouse = g011gm.bFromHouse || Data.currentGameType == GameSuperfree;
        g011gm.bFromHouse = false;
        base.CollectedMoneyCB();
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
    }

    public void CheckVoltarisObjTriggerShow() => CheckVoltarisTriggerObj(Bar.GetCurrentBet());

    public void CheckVoltarisTriggerObj(decimal bet) => g011gm.green.ShowHint(g011gm.Fills(bet));

    protected override void OnCreated()
    {
        base.OnCreated();
        SceneSingleton<G011_SlotMainGame>.Enter(this);
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => false;

    protected override void TakeNextTapes() => g011gm.Columns.TakeTapes(Data.nextReelTapeTable);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Houses.btnHouse_Base.Interactable = false;
    }

    protected override void FollowBet()
    {
        base.FollowBet();
        CheckVoltarisObjTriggerShow();
    }

    protected override void ShowSavedRound()
    {
        TakeNextTapes();
        SetReelCB();
        SetReelFace();
        g011gm.freeGame.listPageLock = [.. Data.Houses.PageLocker];
        Houses.SetPanelInfo();
        CheckVoltarisTriggerObj(g011gm.RoundBet);
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature)
    {
        ClearWins();
        SetHome(false);
        return feature switch
        {
            GameFree or GameSuperfree => LeaveForFree(),
            GameVoltaris => LeaveForRespin(),
            GameFennwick => LeaveForMap(),
            _ => base.Leave(feature),
        };
    }

    private IEnumerator<Wait> LeaveForFree()
    {
        yield return .5f;
        g011gm.freeGame.Begin();
    }

    private IEnumerator<Wait> LeaveForRespin()
    {
        Sounds.FadeOut(Music);
        if (Data.currentGameType == GameBase)
        {
            yield return 1;
            CallFeature();
            foreach (int cell in CellColumns.All.Where(HasCoin))
            {
                g011gm.winSymbolAniSystem.Play(cell, SymbolMotions.Win);
            }

            yield return 2;
            ClearWins();
        }

        g011gm.voltaris.Begin();
    }

    private IEnumerator<Wait> LeaveForMap()
    {
        Sounds.FadeOut(Music);
        if (Data.currentGameType == GameBase)
        {
            g011gm.winSymbolAniSystem.showWinFace = Data.TriggerOf(GameBase, GameFennwick)?.HitWinTable;
            g011gm.winSymbolAniSystem.ShowScatterAni();
            yield return 2;
            CallFeature();
            yield return .5f;
            ClearWins();
        }

        g011gm.mapGame.Begin();
    }

    private void ResumeFreeSets() => g011gm.freeGame.Begin(Phase.Play);
}
