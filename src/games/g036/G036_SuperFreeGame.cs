namespace Kavora.Games.G036;

/// <summary>The Wyrmcrown games, the prize of a final: the gift of the player's place and the spins that he has gathered, with fixed wilds.</summary>
public sealed class G036_SuperFreeGame(Node node, G036_GameManager hub) : WildSpins(node, hub)
{
    private Gs.ReelTapeTable? _sfgTapeTable;

    /// <summary>How many Wyrmcrown games there are; 0 as long as nobody has told or counted it.</summary>
    public long SFG_MaxRound { get; set; }

    public override bool IsSuper => true;

    public override bool IsAtAverage => false;

    protected override bool ShowsBet => false;

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G036_SoundSystem.Music.G036_BGM_WyrmcrownWinner);

    protected override string Title => "g036_super";

    protected override long MaxRound => SFG_MaxRound;

    /// <summary>Keeps the tapes of the Wyrmcrown games, which come with the beginning of a tournament.</summary>
    public void SaveSfgTapeTable() => _sfgTapeTable = Hub.Battle.WinnerReelTapeTable;

    /// <summary>Takes the server's number of games, or what the tournament's end promises.</summary>
    /// <param name="bRecover">The player comes back, to a leaderboard that may be gone.</param>
    public void Set_SFGMaxRound(bool bRecover)
    {
        if (FreeCount.MaxRound > 0)
        {
            SFG_MaxRound = FreeCount.MaxRound;
        }
        else if (bRecover)
        {
            SFG_MaxRound = Hub.Battle.FreeSpin + Hub.battleEventManager.GetFristWCXRound();
        }
        else if (SFG_MaxRound == 0)
        {
            SFG_MaxRound = Math.Max(1, Hub.Battle.FreeSpin)
                + Hub.topMessageBarManager.GetGiftRoundNum(Hub.RankManager.GetRankCount(), Hub.RankManager.listRankObject[0].RankNum - 1);
        }
    }

    public override void ReturnToStage()
    {
        Set_SFGMaxRound(true);
        Hub.mainGame.bIsClieckWCXStart = true;
        base.ReturnToStage();
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        yield return Wait.For(Panels.ShowSuperFreeStart());
        Hub.mainGame.bIsClieckWCXStart = true;
        Bar.WinDisappear();
    }

    /// <summary>The last reply has told the bets of the next tournament.</summary>
    protected override IEnumerator<Wait> PayOut()
    {
        Hub.betManager.SetFeatureBet();
        return base.PayOut();
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        Bar.SetBtnState(SpinBtnState.Disable);
        return Panels.ShowSuperFreeCollect(win);
    }

    protected override void LeaveStage()
    {
        SFG_MaxRound = 0;
        Panels.ResetBaseViewForSuperFree();
        base.LeaveStage();
        Hub.mainGame.EndTournament();
    }

    protected override void EnterStage()
    {
        if (FreeCount.CurrRound == 0)
        {
            // The server begins them with the first spin, so no reply has led here.
            (Data.nextGameType, Data.nextReelTapeTable) = (GameType, _sfgTapeTable);
        }

        Hub.battleEventManager.StopTimerCountDown();
        base.EnterStage();
        Panels.ChangeSuperFreeView();
        Bar.m_goFreeGameTotalBetPanel.Active = false;
    }

    /// <summary>Where the server's number of games differs from the one that was counted, the server's holds.</summary>
    protected override void SpinBegins()
    {
        if (FreeCount.MaxRound > 0 && FreeCount.MaxRound != SFG_MaxRound)
        {
            World.Log.Error(FormattableString.Invariant(
                $"[G036_SuperFreeGame]BtnCB_Spin檢查到SFG_MaxRound和封包的MaxRound數值不同，SFG起始局數計算有誤，以MaxRound的為主。計算局數：{SFG_MaxRound}"));
            SFG_MaxRound = FreeCount.MaxRound;
        }

        base.SpinBegins();
    }

    /// <summary>The cells land without a sound.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
    }
}
