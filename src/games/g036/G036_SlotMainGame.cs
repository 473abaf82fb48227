using static Kavora.Client.SlotStateBase;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G036;

/// <summary>Paid spins within a tournament, and what follows when its time is up.</summary>
public sealed partial class G036_SlotMainGame : FeatureMainGame
{
    private readonly G036_GameManager g036gm;
    private readonly ReelSuspense _suspense;

    /// <summary>Leads from the end of a tournament to its prize or to the next choice.</summary>
    private StepTask? _ending;

    /// <summary>The server has just said that the tournament is not over yet.</summary>
    private bool bRetryEntry;

    protected override G036_GameManager Hub => g036gm;

    protected override AudioSourceCtrl Music => Hub.PlayingMusic;

    protected override bool MayLand => base.MayLand || Hub.gameNetwork.bHasWCXTempResult;

    /// <summary>A jackpot that is still due is added when it has been shown.</summary>
    protected override decimal WonSoFar => Data.decTotalWinNum - (Hub.gameData.IsJackpotDue ? Data.decWinNum : 0);

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectG036Fastjp, null, () => TakeBack(Exit.ShowResult), When: () => Rounds.CurrRound == 0),
        new(GameSuperfree, null, null, () => Hub.superFreeGame.Begin(Phase.Play)),
        new(GameFree, null, null, () => Hub.freeGame.Begin(Phase.Play)),
        new(GameBase, null, null, ResumeCounted, When: () => Rounds.MaxRound > 0),
    ];

    private G036_SoundSystem Sounds => Hub.soundSystem;

    private bool MaySpin => Hub.betManager.bBetSelectOver && _ending is not { Done: false };

    /// <summary>The reels return from a feature.</summary>
    public void TakeReelsBack()
    {
        TakeNextTapes();
        for (int reel = 0; reel < Reels.Count; reel++)
        {
            Reels.At(reel).m_actWaitStopOver = ReelWaitStopCB;
        }
    }

    public override void BtnCB_Spin()
    {
        if (MaySpin && Hub.Battle.BetRank > 0)
        {
            // Offers round the machine may have selected another bet.
            Bar.SetTotalBet(Hub.betManager.Bet);
            base.BtnCB_Spin();
        }
    }

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        Hub.EndShows();
    }

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        Hub.RankManager.SetOwnScore();
        if (Hub.Battle.BetRank == 0)
        {
            LockSpin();
            Hub.betManager.GameEnterSetBet();
        }
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (slotStateBase.m_slotState == SlotGameState.WaitSpin && !bSpinClicked && MaySpin && Hub.battleEventManager.IsOver)
        {
            LockSpin();
            Hub.tournamentPanels.CloseQuestion();
            _ending = Run(Hub.Battle.PreSpin > 0 ? BackToBet() : CheckInWCX());
        }
    }

    /// <summary>The tapes belong to groups of cells, not to reels.</summary>
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => false;

    protected override void TakeNextTapes() => Hub.reelMgr.SetReelTape(Data.nextReelTapeTable);

    protected override void TakeRecord(Gs.ReConnectInfo round) => Hub.gameData.Take(round.G036ExtraInfo);

    protected override void ShowSavedRound()
    {
        Bar.GameDisableBetButton();
        TakeNextTapes();
        Hub.reelMgr.SetReelFace(Data.bgScreenTable);
        Hub.wilds.SetWildInfo_Recover(Hub.gameData.BaseWilds);
        if (Hub.Battle.BetRank > 0)
        {
            Hub.betManager.SetRecover();
        }

        if (Hub.bIsRecover)
        {
            LockSpin();
        }
        else if (Hub.Battle.BetRank == 0 && Data.reConnectInfo is not null)
        {
            LockSpin();
            Hub.betManager.GameEnterSetBet();
        }
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        Hub.winSymbolAniSystem.ShowFastJpForecast();
        Hub.wilds.CheckReelTableWild(Hub.gameData.Wilds);
        Hub.wilds.ShowDragonWild();
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Hub.tournamentPanels.CloseQuestion();
        Hub.topMessageBarManager.CountSpin();
        Hub.wilds.SpinSetWild();
    }

    protected override bool HoldsReels() => Hub.HoldsReels;

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1 < Reels.Count ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        _suspense.End(reel);
        Hub.winSymbolAniSystem.SpecialStopReelAni(reel);
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        if (Hub.gameNetwork.bHasWCXTempResult)
        {
            yield return Wait.For(WCX_Start());
            yield break;
        }

        if (Hub.Battle is { BetRank: > 0, PreSpin: 0 } && !Hub.topMessageBarManager.bIsChangeFinalMessage)
        {
            Hub.topMessageBarManager.SetFinalTopMessage();
        }

        yield return Wait.For(Hub.winSymbolAniSystem.ShowResult());
        bPassShowWin = true;
    }

    /// <summary>The Wyrmcrown games begin when the time is up, not by a reply.</summary>
    protected override IEnumerator<Wait> GoOn() => Data.nextGameType == GameSuperfree ? GoOnBase() : base.GoOn();

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature == GameFree ? LeaveForFree() : base.Leave(feature);

    private IEnumerator<Wait> LeaveForFree()
    {
        SetButton(SpinBtnState.Disable);
        Hub.RankManager.SetOwnScore();
        yield return Seconds(1);
        Sounds.FadeOut(Music);
        yield return Wait.For(Hub.winSymbolAniSystem.ShowAppearAni());
        Hub.freeGame.Begin();
    }

    /// <summary>Also what the bar has planned for the end of the round is off.</summary>
    private void LockSpin()
    {
        Bar.CloseAutoSpin();
        Bar.AutoSpinPanelDisappear();
        Bar.etWait.Cancel();
        Bar.SetBtnState(SpinBtnState.Disable);
    }

    private IEnumerator<Wait> BackToBet()
    {
        Hub.battleEventManager.StopTimerCountDown();
        yield return Hub.tournamentPanels.ShowMissPanel();
        Hub.betManager.GameEnterSetBet();
    }

    /// <summary>The server's clock decides; where it has a moment left, the player plays on.</summary>
    private IEnumerator<Wait> CheckInWCX()
    {
        yield return Seconds(bRetryEntry ? 1 : 0);
        yield return Hub.gameNetwork.SendEntryCheckSfgRequest();
        bRetryEntry = !Hub.gameNetwork.bRealInWCX;
        if (!bRetryEntry)
        {
            yield return Wait.For(WCX_Start());
        }
        else if (!Hub.battleEventManager.IsOver)
        {
            Bar.SetBtnState(SpinBtnState.WaitSpin);
        }
    }

    private IEnumerator<Wait> WCX_Start()
    {
        SetHome(false);
        LockSpin();
        Hub.battleEventManager.StopTimerCountDown();
        yield return Seconds(1);
        Hub.winSymbolAniSystem.WinSymbolInit();
        Sounds.StopMainMusicFade();
        Sounds.FadeOut(Music);
        Hub.superFreeGame.Begin();
    }

    /// <summary>Games that wait for their collect, or a prize that was won while the player was away.</summary>
    private void ResumeCounted() => (Rounds.CurrGame == GameFree ? Hub.freeGame : (WildSpins)Hub.superFreeGame).Begin(Phase.Play);
}
