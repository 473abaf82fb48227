namespace Kavora.Games.G036;

/// <summary>What free games and Wyrmcrown games share: spins on the main cells, with wilds of their own while those of the paid spins wait.</summary>
public abstract class WildSpins(Node node, G036_GameManager hub) : SpinCycle(node)
{
    /// <summary>Seconds from the offer of a spin until it begins by itself.</summary>
    protected float fAutoWait { get; set; } = AutoWait;

    protected const float AutoWait = 1.2f;

    protected const float AutoWaitAfterBreak = 1.5f;

    protected override G036_GameManager Hub => hub;

    protected override float SpinsItselfAfter => fAutoWait;

    protected G036_PanelManager Panels => Hub.panelManager;

    protected G036_WinSymbolSystem Cells => Hub.winSymbolAniSystem;

    /// <summary>How many there are as the bar tells it.</summary>
    protected abstract long MaxRound { get; }

    /// <summary>The server's count of these games; empty where it is left over from others.</summary>
    protected Gs.CommonFreeGameInfo Rounds =>
        Hub.Rounds is var rounds && rounds.CurrGame == Kind && (Data.currentGameType == Kind || rounds.CurrRound == 0) ? rounds : new();

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        Hub.EndShows();
    }

    /// <summary>Takes the interrupted games up again, without their start.</summary>
    protected override void Restore()
    {
        fAutoWait = AutoWaitAfterBreak;
        Cells.SaveBG_BuffList(true);
        PutUp();
        if (Rounds.CurrRound > 0)
        {
            Hub.cells.SetReelFace(Data.currentScreenTable);
            Cells.CheckReelTableWild(false);
            Cells.SetWildInfo_Recover();
        }
    }

    /// <summary>The stage of these games.</summary>
    protected virtual void PutUp()
    {
        Clear();
        Bar.SetFreePanelOpen(Rounds.CurrRound, MaxRound, Hub.RoundBet);
        TakeReels();
    }

    /// <summary>The stage of the paid spins, as they left it.</summary>
    protected virtual void TakeDown()
    {
        Clear();
        Bar.SetFreePanelClose();
        Hub.mainGame.SetBaseReelCB();
        Hub.cells.SetReelFace(Data.bgScreenTable);
        Cells.CheckReelTableWild(true);
        Cells.SetWildInfo();
        Hub.bInFreeGame = Hub.bInSuperFreeGame = false;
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
        yield return 1;
        Hub.soundSystem.StepBack();
    }

    protected override void TakeReels()
    {
        base.TakeReels();
        Hub.mainGame.SetReelTape(Data.nextReelTapeTable);
    }

    protected override void SpinOffered() => Hub.soundSystem.Keep(Hub.PlayingMusic);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, MaxRound);
        Cells.SpinSetWild();
    }

    protected override bool HoldsReels() => Hub.HoldsReels;

    protected override IEnumerator<Wait> ShowResult() => Cells.ShowResult();

    private void Clear()
    {
        Cells.ReelWildInit();
        Cells.WinSymbolInit();
    }
}
