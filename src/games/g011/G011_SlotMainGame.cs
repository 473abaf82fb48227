/*
 * Runs the base game between features: it takes the player's presses, keeps the village button and
 * the bet hint in step, and leads into features and back. LeadTo starts a feature from its
 * beginning, while WaysBack re-enters one that was broken off. Once a win is collected,
 * CollectedMoneyCB either reopens the village page or, when played by hand, offers the next spin.
 * Hub.bFromHouse carries that choice, and ShowSavedRound restores it after a break.
 */
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G011;

/// <summary>The base game: the way into features and back, also after a break.</summary>
public sealed partial class G011_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 0;

    public G011_GameManager g011gm;

    private readonly ReelSuspense _suspense;

    protected override G011_GameManager Hub => g011gm;

    /// <summary>
    /// GameBase stands here more than once and is told apart by When: a feature still to be
    /// collected goes to the respin's Collect phase, a free round under way to the free game. The
    /// entries pass a phase, whereas the first start through LeadTo passes none.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(GameVoltaris, null, null, () => Hub.voltaris.Begin(Phase.Play)),
        new(GameBase, null, null, () => Hub.voltaris.Begin(Phase.Collect), When: () => Data.collectGameType != CollectNone),
        new(GameBase, null, null, ResumeFreeSets, When: () => FreeCount.CurrRound > 0),
        new(GameFree, null, null, ResumeFreeSets),
        new(GameSuperfree, null, null, ResumeFreeSets),
        new(GameFennwick, null, null, () => Hub.mapGame.Begin(Phase.Play)),
    ];

    private new G011_GameData Data => Hub.gameData;

    private G011_SoundSystem Sounds => Hub.soundSystem;

    private G011_CollectBonusPanelMgr Houses => Hub.housePanel;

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
        // Read after the base call, so that it follows the state in which the stop leaves the spin
        // button.
        Houses.btnHouse_Base.Interactable = Bar.m_SpinBtnType == SpinBtnState.WaitSpin;
    }

    public override void CollectedMoneyCB()
    {
        // Read before the flag is cleared, so that the flag holds for one collection only. The
        // super free game counts as coming from a house even without it.
        bool isFromHouse = Hub.bFromHouse || Data.currentGameType == GameSuperfree;
        Hub.bFromHouse = false;
        base.CollectedMoneyCB();
        CheckVoltarisObjTriggerShow();
        Houses.btnHouse_Base.Interactable = IsByHand;
        if (isFromHouse)
        {
            // The village page opens now, so an action still pending in etWait must not run behind
            // it.
            Bar.etWait.Cancel();
            Bar.SetBtnState(SpinBtnState.WaitSpin);
            Houses.ShowPageInState(false);
        }
        else if (IsByHand)
        {
            Bar.etWait.After(Bar.fWaitChangeOnlySpinToWaitSpin, OfferSpin);
        }
    }

    public void CheckVoltarisObjTriggerShow() => CheckVoltarisTriggerObj(Bar.GetCurrentBet());

    /// <summary>
    /// A bet equal to the meter bet is enough.
    /// </summary>
    public void CheckVoltarisTriggerObj(decimal bet) => Hub.green.ShowHint(bet >= Hub.TodaysMeterBet());

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => false;

    protected override void TakeNextTapes() => Hub.Columns.TakeTapes(Data.nextReelTapeTable);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Houses.btnHouse_Base.Interactable = false;
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        if (reply.CurrGame == GameBase)
        {
            CheckVoltarisObjTriggerShow();
        }
    }

    protected override void FollowBet()
    {
        base.FollowBet();
        CheckVoltarisObjTriggerShow();
    }

    protected override void ShowSavedRound()
    {
        if (Hub.bIsRecover)
        {
            Houses.btnHouse_Base.Interactable = false;
            // CollectedMoneyCB reads this later to return to the village.
            Hub.bFromHouse = Data.extraInfo.IsChessFromHouse || Data.extraInfo.IsRerivevFromHouse;
        }

        TakeNextTapes();
        SetReelCB();
        SetReelFace();
        Hub.freeGame.listPageLock = [.. Data.Houses.PageLocker];
        Houses.SetPanelInfo();
        CheckVoltarisTriggerObj(Hub.RoundBet);
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature)
    {
        // LeadTo is no iterator itself, so these two steps run at the call; the waits below run
        // only as the returned routine is stepped.
        ClearWins();
        SetHome(false);
        return feature switch
        {
            GameFree or GameSuperfree => LeaveForFree(),
            GameVoltaris => LeaveForRespin(),
            GameFennwick => LeaveForMap(),
            _ => base.LeadTo(feature),
        };
    }

    private IEnumerator<Wait> LeaveForFree()
    {
        yield return .5f;
        Hub.freeGame.Begin();
    }

    /// <summary>
    /// From the base game the alarm sounds after 1 s and the respin begins 2 s later; from another
    /// game it begins without a wait.
    /// </summary>
    private IEnumerator<Wait> LeaveForRespin()
    {
        Sounds.FadeOut(Music!);
        if (Data.currentGameType == GameBase)
        {
            yield return 1;
            SoundAlarm();
            yield return 2;
        }

        Hub.voltaris.Begin();
    }

    private IEnumerator<Wait> LeaveForMap()
    {
        Sounds.FadeOut(Music!);
        if (Data.currentGameType == GameBase)
        {
            // Without a trigger this is null, and ShowScatterAni then has no pictures to swap.
            Hub.winSymbolAniSystem.showWinFace = Data.TriggerOf(GameBase, GameFennwick)?.HitWinTable;
            Hub.winSymbolAniSystem.ShowScatterAni();
            yield return 2;
            SoundAlarm();
            yield return .5f;
            // The dice have been cheering since LeadTo cleared the wins, so they are cleared once
            // more.
            ClearWins();
        }

        Hub.mapGame.Begin();
    }

    /// <summary>Offers the next spin, unless the village has been opened meanwhile.</summary>
    private void OfferSpin()
    {
        Bar.SetBtnState(SpinBtnState.WaitSpin);
        // CollectedMoneyCB enabled the village button before the wait, so a disabled one means
        // that something else has begun meanwhile.
        if (!Houses.btnHouse_Base.Interactable)
        {
            Bar.DisableSpinButton();
        }
    }

    private void ResumeFreeSets() => Hub.freeGame.Begin(Phase.Play);
}
