namespace Kavora.Games.G036;

/// <summary>The Wyrmcrown games, the prize of a final: the gift of the player's place and the spins that he has gathered, with fixed wilds.</summary>
public sealed class G036_SuperFreeGame(Node node, G036_GameManager hub, Node guard) : WildSpins(node, hub)
{
    private Gs.ReelTapeTable? SFG_TapeTable;

    /// <summary>How many there are, where the server has told it before the first of them; otherwise 0.</summary>
    public long SFG_MaxRound { get; set; }

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameSuperfree;

    protected override long MaxRound => Hub.Rounds.MaxRound > 0 ? Hub.Rounds.MaxRound : SFG_MaxRound > 0 ? SFG_MaxRound : Gift + Hub.Battle.FreeSpin;

    private int Gift =>
        Hub.topMessageBarManager.GetGiftRoundNum(Hub.RankManager.Count, Hub.RankManager.Standings.FindIndex(entrant => entrant.PlayID == Entrant.PlayerId));

    /// <summary>Their tapes come with the beginning of a tournament.</summary>
    public void SaveSfgTapeTable() => SFG_TapeTable = Hub.Battle.WinnerReelTapeTable;

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Panels.ShowSuperFreeStart(MaxRound));
        Bar.WinDisappear();
        yield return Wait.For(Panels.ShowWCXTrans(PutUp));
    }

    protected override IEnumerator<Wait> Collect()
    {
        Bar.SetBtnState(SpinBtnState.Disable);
        yield return Wait.For(Panels.ShowSuperFreeCollect(Data.decTotalWinNum));
        yield return Wait.For(Panels.ShowWCXTrans(() =>
        {
            (SFG_MaxRound, guard.Active) = (0, false);
            Hub.topMessageBarManager.HideTopMessage();
            TakeDown();
        }));
    }

    protected override void PutUp()
    {
        Hub.bInSuperFreeGame = guard.Active = true;
        if (Hub.Rounds.CurrRound == 0)
        {
            // The server begins them with the first spin, so no reply has led here.
            (Data.nextGameType, Data.nextReelTapeTable) = (Kind, SFG_TapeTable);
        }

        Panels.SetSky("sky-super");
        base.PutUp();
        Bar.NameCount("g036_super");
        Bar.SetAverageBet(Hub.RoundBet);
        Hub.battleEventManager.StopTimerCountDown();
        Hub.RankManager.SetShown(false);
        Hub.topMessageBarManager.ChangeWCXTopMessage();
        Hub.wilds.ShowFixed(WinnerLayout.Of(Hub.Battle));
    }
}
