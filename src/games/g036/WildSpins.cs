namespace Kavora.Games.G036;

/// <summary>What free games and Wyrmcrown games share: spins on the main cells, with wilds of their own while those of the paid spins wait.</summary>
public abstract class WildSpins(Node node, G036_GameManager hub) : SeparateFreeGame(node)
{
    /// <summary>The player has come back, and the games have yet to go on.</summary>
    private bool _isBack;

    /// <summary>There was nothing left to play.</summary>
    private bool _isOver;

    /// <summary>Seconds from the offer of a spin until it begins by itself.</summary>
    protected float fAutoWait { get; set; } = AutoWait;

    protected const float AutoWait = 1.2f;

    protected const float AutoWaitAfterBreak = 1.5f;

    protected override G036_GameManager Hub => hub;

    /// <summary>The music of the paid spins has faded, or still does, and plays on unheard.</summary>
    public override bool StopsMusic => false;

    protected override float SpinsItselfAfter => fAutoWait;

    protected G036_PanelManager Panels => Hub.panelManager;

    protected G036_WinSymbolSystem Cells => Hub.winSymbolAniSystem;

    /// <summary>How many games there are, as the bar tells it.</summary>
    protected abstract long MaxRound { get; }

    /// <summary>The server's count of these games, which may leave out whose it is; empty where it is left over from others.</summary>
    protected override Gs.CommonFreeGameInfo FreeCount =>
        Hub.FreeCount is var rounds && (rounds.CurrGame == GameType || rounds.CurrGame == Gs.EnumGameType.GameNone) && (Data.currentGameType == GameType || rounds.CurrRound == 0 || Hub.bIsRecover)
            ? rounds
            : new();

    protected override void StopPressed() => Hub.EndShows();

    public override void Count(uint played) => Bar.SetFreeGameTimes(played, MaxRound);

    public override void ReturnToStage()
    {
        base.ReturnToStage();
        _isBack = true;
        fAutoWait = AutoWaitAfterBreak;
        Cells.SaveBG_BuffList(true);
        if (FreeCount.CurrRound > 0)
        {
            Hub.cells.SetReelFace(Data.currentScreenTable);
            Cells.CheckReelTableWild(false);
            Cells.SetWildInfo_Recover();
        }
    }

    protected override void EnterStage()
    {
        Cells.SaveBG_BuffList(false);
        Clear();
        base.EnterStage();
        Count(FreeCount.CurrRound);
        Loop.TakeReels(Hub.MainReels, ReelWaitStopCB);
        Hub.mainGame.SetReelTape(Data.nextReelTapeTable);
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return 1;
    }

    /// <summary>The paid spins find the stage as they left it.</summary>
    protected override void LeaveStage()
    {
        Clear();
        base.LeaveStage();
        Hub.mainGame.SetBaseReelCB();
        Hub.cells.SetReelFace(Data.bgScreenTable);
        Cells.CheckReelTableWild(true);
        Cells.SetWildInfo();
    }

    /// <summary>A jackpot that was not collected before a break comes first.</summary>
    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.Until(() => CurtainController.FinishPlaying || GameManager.Instance is null);
        Hub.soundSystem.KeepPlaying(Music);

        // A reply to a collect may still name what was collected.
        bool isJackpotDue = _isBack && Hub.gameData.IsJackpotDue;
        (_isBack, _isOver) = (false, !GoesOn && !isJackpotDue);
        if (isJackpotDue)
        {
            yield return Wait.For(ShowResult());
            yield return Wait.For(EndSpin());
            yield return WinIsShown();
        }

        yield return Wait.For(base.Play());
    }

    /// <summary>Who comes back after the last game finds the total at once.</summary>
    protected override IEnumerator<Wait> PayOut() => _isOver ? GameWait.Nothing() : base.PayOut();

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Cells.SpinSetWild();
    }

    /// <summary>The dragon that foretells a jackpot flies over reels that land.</summary>
    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Hub.MainReels, keepsTurning: () => Cells.bIsDragonWild);

    /// <summary>A cell has reached its place.</summary>
    protected abstract void ReelWaitStopCB(int reel);

    /// <summary>Shows the result of a game. Whatever the reply to a jackpot's collect calls the last game, it was one of these.</summary>
    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Cells.ShowResult());
        Data.currentGameType = GameType;
    }

    protected override IEnumerator<Wait> EndSpin()
    {
        yield return Cells.AfterJackpot();
        yield return Wait.For(base.EndSpin());
    }

    private void Clear()
    {
        Cells.ReelWildInit();
        Cells.WinSymbolInit();
    }
}
