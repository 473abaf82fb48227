namespace Kavora.Games.G036;

/// <summary>The hatchlings' free games. The tournament goes on meanwhile, and their wins score.</summary>
public sealed class G036_SlotFreeGame(Node node, G036_GameManager hub) : WildSpins(node, hub)
{
    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameFree;

    protected override long MaxRound => Rounds.MaxRound;

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Panels.ShowFreeStart());
        yield return Panels.ShowFreeTrans();
        Cells.SaveBG_BuffList(false);
        PutUp();
        yield return 1;
    }

    protected override void Restore()
    {
        Hub.mainGame.FoldExtraRounds();
        base.Restore();
        if (Hub.battleEventManager.CheckHurryUp() && !Hub.topMessageBarManager.bIsChangeFinalMessage)
        {
            Panels.ShowHurryUp_ForNormalFgRecover();
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Panels.ShowFreeCollect(Data.decTotalWinNum));
        yield return Panels.ShowFreeTrans();
        Panels.ResetBaseViewForFree();
        TakeDown();
        yield return 1;
    }

    protected override void PutUp()
    {
        Hub.bInFreeGame = true;
        Panels.ChangeFreeView();
        base.PutUp();
    }

    protected override void ReelWaitStopCB(int reel) => Cells.SpecialStopReelAni(reel);

    protected override IEnumerator<Wait> ShowResult()
    {
        Hub.mainGame.TakeEvents();
        yield return Wait.For(base.ShowResult());
        fAutoWait = AutoWait;
    }

    /// <summary>More games follow the win.</summary>
    protected override IEnumerator<Wait> ShowWin()
    {
        yield return Wait.For(base.ShowWin());
        if (Hub.Battle.ScoreCurrent is not ("" or "0"))
        {
            Hub.RankManager.ShowOwnScore();
        }

        if (!GoesOn || Rounds.ExtraRound == 0)
        {
            yield break;
        }

        yield return WinIsShown();
        Hub.soundSystem.FadeOut(Hub.PlayingMusic, .5f);
        yield return .5f;
        yield return Wait.For(Cells.ShowAppearAni());
        yield return Wait.For(Panels.ShowFreeExtra());
        Hub.mainGame.FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, MaxRound);
    }
}
