namespace Kavora.Games.G036;

/// <summary>What free games and Wyrmcrown games share: spins on the main cells, with wilds of their own while those of the paid spins wait.</summary>
public abstract class WildSpins(Node node, G036_GameManager hub) : SpinCycle(node)
{
    protected override G036_GameManager Hub => hub;

    protected override float SpinsItselfAfter => 1.2f;

    protected G036_PanelManager Panels => Hub.panelManager;

    protected abstract long MaxRound { get; }

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        Hub.EndShows();
    }

    /// <summary>Takes the interrupted games up again, without their start.</summary>
    protected override void Restore()
    {
        PutUp();
        if (Hub.Rounds.CurrRound > 0)
        {
            Hub.reelMgr.SetReelFace(Data.currentScreenTable);
            Hub.wilds.SetWildInfo_Recover(Hub.gameData.Wilds);
        }
    }

    /// <summary>The stage of these games.</summary>
    protected virtual void PutUp()
    {
        ClearCells();
        Bar.SetFreePanelOpen(Hub.Rounds.CurrRound, MaxRound, Hub.RoundBet);
        TakeReels();
        Hub.reelMgr.SetReelTape(Data.nextReelTapeTable);
    }

    /// <summary>The stage of the paid spins, as they left it.</summary>
    protected void TakeDown()
    {
        Hub.bInFreeGame = Hub.bInSuperFreeGame = false;
        ClearCells();
        Panels.SetSky("sky");
        Bar.SetFreePanelClose();
        Hub.mainGame.TakeReelsBack();
        Hub.wilds.SetWildInfo_Recover(Hub.gameData.BaseWilds);
    }

    /// <summary>A jackpot that was not collected before a break comes first.</summary>
    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.Until(() => CurtainController.FinishPlaying || GameManager.Instance is null);
        Hub.soundSystem.Keep(Hub.PlayingMusic);
        if (Hub.gameData.IsJackpotDue)
        {
            yield return Wait.For(ShowResult());
            yield return Wait.For(ShowWin());
            yield return WinIsShown();
        }

        yield return Wait.For(base.Play());
        yield return Seconds(1);
        Hub.PlayingMusic.Stop();
    }

    protected override void SpinOffered() => Hub.soundSystem.Keep(Hub.PlayingMusic);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Bar.SetFreeGameTimes(Hub.Rounds.CurrRound + 1, MaxRound);
        Hub.wilds.SpinSetWild();
    }

    protected override bool HoldsReels() => Hub.HoldsReels;

    protected override void ReelWaitStopCB(int reel) => Hub.winSymbolAniSystem.SpecialStopReelAni(reel);

    protected override IEnumerator<Wait> ShowResult() => Hub.winSymbolAniSystem.ShowResult();

    private void ClearCells()
    {
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.wilds.ReelWildInit();
        Hub.reelMgr.SetReelFace(Data.bgScreenTable);
    }
}
