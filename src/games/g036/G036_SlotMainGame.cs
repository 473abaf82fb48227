using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G036;

/// <summary>Paid spins within a tournament.</summary>
public sealed partial class G036_SlotMainGame : FeatureMainGame
{
    protected override G036_GameManager Hub { get; }

    protected override AudioSourceCtrl Music => Hub.PlayingMusic;

    /// <summary>A jackpot that is still due is added when it has been shown.</summary>
    protected override decimal WonSoFar => Data.decTotalWinNum - (Hub.gameData.IsJackpotDue ? Data.decWinNum : 0);

    /// <summary>
    /// Games that have been played and not collected are known by their count, whatever the entry calls the last game. Super free games belong to
    /// whoever has won a tournament; without a winner their count is an old one.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(null, CollectG036Fastjp, null, () => TakeBack(Exit.ShowResult), When: () => FreeCount.CurrRound == 0),
        new(GameSuperfree, null, null, () => Hub.superFreeGame.Begin(Phase.Play)),
        new(GameFree, null, null, () => Hub.freeGame.Begin(Phase.Play)),
        new(GameBase, null, null, () => Hub.freeGame.Begin(Phase.Play), When: () => FreeCount.CurrRound > 0 && CountedGame == GameFree),
        new(GameBase, null, null, () => Hub.superFreeGame.Begin(Phase.Play), When: () => (FreeCount.CurrRound > 0 && Hub.Battle.WinnerType.Length > 0) || bReadyToWCX),
    ];

    private G036_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>The kind of games that the record counts; it may leave that out.</summary>
    private Gs.EnumGameType CountedGame => FreeCount.CurrGame == GameNone ? Data.currentGameType : FreeCount.CurrGame;

    /// <summary>The reply to a spin may bring the rivals' deeds anew.</summary>
    public void TakeEvents()
    {
        if (Hub.Battle.Events.Count > 0)
        {
            Hub.battleEventManager.SetEvents();
        }
    }

    /// <summary>Each cell runs on the next of the tapes, from a place of its own.</summary>
    public void SetReelTape(Gs.ReelTapeTable? table)
    {
        if (table is not { Tapes: { Count: > 0 } tapes })
        {
            return;
        }

        foreach (var (cell, reel) in Hub.reelMgr.vecReelGroup.SelectMany(group => group.vecReel).Index())
        {
            reel.TakeTape(tapes[cell % tapes.Count]);
        }
    }

    public override void SetBaseReelCB()
    {
        for (int reel = 0; reel < Reels.Count; reel++)
        {
            Reels.At(reel).m_actWaitStopOver = LandReel;
        }
    }

    public override void BtnCB_Spin()
    {
        if (Hub.betManager.bBetSelectOver && !IsEnding)
        {
            Hub.betManager.KeepBet();
            base.BtnCB_Spin();
        }
    }

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        Hub.EndShows();
    }

    public override void ShowResultCB()
    {
        TakeEvents();
        if (Hub.Battle is { BetRank: > 0, PreSpin: 0 } && !Hub.topMessageBarManager.bIsChangeFinalMessage)
        {
            Hub.battleEventManager.SaveTimes();
            Hub.topMessageBarManager.SetFinalTopMessage(false);
        }

        base.ShowResultCB();
    }

    /// <summary>A large total of free games brings the tune back, low as under any large count.</summary>
    public override void ShowWinCB()
    {
        if (Hub.bShowTotalWin && !IsBigWin && Data.decTotalWinNum >= Hub.LargeWin)
        {
            Sounds.KeepPlaying(Music, 0);
        }

        base.ShowWinCB();
    }

    public override void CollectedMoneyCB()
    {
        if (Hub.Battle.BetRank > 0 && Hub.gameNetwork.LevelUpNewBet.ElementAtOrDefault(Hub.Battle.BetRank - 1) is { } bet)
        {
            Hub.betManager.TakeBet(ServerNumber.Decimal(bet));
        }

        Hub.gameNetwork.LevelUpNewBet.Clear();
        base.CollectedMoneyCB();
        bIsFinalEnd |= Hub.Battle.IsFinalEnd;
        if (Data.decTotalWinNum != 0)
        {
            Hub.RankManager.ShowOwnScore();
        }

        LeadOn();
    }

    /// <summary>The tapes belong to cells, not to reels.</summary>
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => false;

    protected override void TakeNextTapes() => SetReelTape(Data.nextReelTapeTable);

    /// <summary>A tournament that runs is there before the round is taken up; its clock may say that it is over.</summary>
    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        Bar.GameDisableBetButton();
        Hub.betManager.SetFeatureBet();
        bIsFristInGame = Hub.betManager.CheckShowBet();
        if (!bIsFristInGame)
        {
            Hub.betManager.SetRecover();
        }
    }

    protected override void ShowSavedRound()
    {
        TakeNextTapes();
        Hub.cells.SetReelFace(Data.bgScreenTable);
        Hub.winSymbolAniSystem.SaveBG_BuffList(true);
        Hub.winSymbolAniSystem.CheckReelTableWild(true);
        Hub.winSymbolAniSystem.SetWildInfo_Recover();
        if (Hub.bIsRecover)
        {
            LockSpin();
        }
        else if (!bIsFristInGame)
        {
            LeadOn();
        }
        else if (Data.reConnectInfo is not null)
        {
            LockSpin();
            Hub.betManager.GameEnterSetBet();
        }
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        Hub.winSymbolAniSystem.CheckReelTableWild(false);
        Hub.winSymbolAniSystem.ShowFastJpForecast();
        Hub.winSymbolAniSystem.ShowDragonWild();
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Hub.panelManager.CloseQuestion();
        if (Hub.Battle is { BetRank: > 0, PreSpin: > 0 and var left })
        {
            Hub.topMessageBarManager.SetBgRound(left - 1);
        }

        Hub.winSymbolAniSystem.SpinSetWild();
    }

    protected override bool KeepsTurning() => Hub.KeepsTurning;

    protected override void ReelWaitStopCB(int reel)
    {
        Hub.winSymbolAniSystem.SpecialStopReelAni(reel);
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        yield return Wait.For(Hub.winSymbolAniSystem.ShowResult());
        bPassShowWin = true;
    }

    protected override IEnumerator<Wait> WaitShowWin()
    {
        yield return Hub.winSymbolAniSystem.AfterJackpot();
        yield return Wait.For(base.WaitShowWin());
    }

    /// <summary>A paid spin may have been answered with the only Wyrmcrown game there is, which then waits for its collect.</summary>
    protected override IEnumerator<Wait> GoOn()
    {
        if (Data is { currentGameType: GameSuperfree, nextGameType: GameBase } && !Hub.bShowTotalWin)
        {
            Hub.superFreeGame.Begin(Phase.Collect);
            return GameWait.Nothing();
        }

        return base.GoOn();
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameFree => LeaveForFree(),
        GameSuperfree => WCX_Start(),
        _ => base.LeadTo(feature),
    };

    private IEnumerator<Wait> LeaveForFree()
    {
        SetButton(SpinBtnState.Disable);
        yield return 1;
        Sounds.FadeOut(Music);
        SoundAlarm();
        yield return Wait.For(Hub.winSymbolAniSystem.ShowAppearAni());
        Hub.freeGame.Begin();
    }

    /// <summary>Locks the spin button. What the bar has planned for the end of the round is off, too.</summary>
    private void LockSpin()
    {
        Bar.CloseAutoSpin();
        Bar.AutoSpinPanelDisappear();
        Bar.etWait.Cancel();
        Bar.SetBtnState(SpinBtnState.Disable);
    }
}
