namespace Kavora.Games.G036;

/// <summary>The hatchlings' free games. The tournament goes on meanwhile, and their wins score.</summary>
public sealed class G036_SlotFreeGame(Node node, G036_GameManager hub) : WildSpins(node, hub)
{
    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameFree;

    protected override long MaxRound => Hub.Rounds.MaxRound + Hub.Rounds.ExtraRound;

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Panels.ShowFreeStart());
        yield return Wait.For(Panels.ShowFreeTrans(PutUp));
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Panels.ShowFreeCollect(Data.decTotalWinNum));
        yield return Wait.For(Panels.ShowFreeTrans(TakeDown));
    }

    protected override void PutUp()
    {
        Hub.bInFreeGame = true;
        Panels.SetSky("sky-free");
        base.PutUp();
    }

    /// <summary>More games follow the win.</summary>
    protected override IEnumerator<Wait> ShowWin()
    {
        yield return Wait.For(base.ShowWin());
        Hub.RankManager.SetOwnScore();
        if (Hub.Rounds.ExtraRound == 0)
        {
            yield break;
        }

        yield return WinIsShown();
        Hub.soundSystem.FadeOut(Hub.PlayingMusic, .5f);
        yield return Seconds(.5f);
        yield return Wait.For(Hub.winSymbolAniSystem.ShowAppearAni());
        yield return Wait.For(Panels.ShowFreeExtra());
        Bar.SetFreeGameTimes(Hub.Rounds.CurrRound, MaxRound);
    }
}
