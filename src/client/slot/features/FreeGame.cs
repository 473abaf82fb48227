namespace Kavora.Client;

/// <summary>
/// Free games on the main reels, as a rule on the states 7 to 11: a board at their start, one for more games, one with their total, and a stage
/// that changes behind a cover. The main game spins them; it knows them as its <c>Free</c>. Games that choose between several boards
/// hand none over, and override the three tasks that show them.
/// </summary>
public abstract class FreeGame(Node node, AskingBoard? start = null, AskingBoard? more = null, AskingBoard? total = null) : Component(node)
{
    /// <summary>With the usual three boards, which are named after the node.</summary>
    /// <param name="figure">The machine's picture on them, until <see cref="Styles"/> says otherwise.</param>
    protected FreeGame(Node node, FeatureBoards boards, string figure)
        : this(
            node,
            boards.Add(node.Name, BoardStyle.FreeGames(figure)),
            boards.Add(node.Name + "-more", BoardStyle.MoreGames(figure)),
            boards.Add(node.Name + "-total", BoardStyle.FreeTotal(figure)))
    {
    }

    public abstract AudioSourceCtrl Music { get; }

    /// <summary>The place that they go to, as its folder is called.</summary>
    protected virtual string Place =>
        Rounds.CurrGame is Gs.EnumGameType.GameSuperfree or Gs.EnumGameType.GameMega ? SlotStage.SuperFreeGames : SlotStage.FreeGames;

    /// <summary>The music of the base game ends when their intro begins.</summary>
    public virtual bool StopsMusic => true;

    /// <summary>They stand on the special states 12 to 16 instead, and no feature can be won in them.</summary>
    public virtual bool IsSpecial => false;

    protected AskingBoard StartBoard => start ?? throw new InvalidOperationException($"{Node.Path} has no start board; override ShowFreeStart");

    protected AskingBoard TotalBoard => total ?? throw new InvalidOperationException($"{Node.Path} has no board for its total; override ShowFreeWin");

    protected virtual FeatureMainGame Game => field ??= FeatureMainGame.Of(Node);

    protected virtual GameHub Hub => (GameHub)Game.slotGameManager;

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    protected BarBottomGame Bar => Hub.barBottomGame;

    /// <summary>How the boards look and sound in the games that are played now; none where they were handed over ready.</summary>
    protected virtual FreeStyles? Styles => null;

    /// <summary>Key of what the bar counts.</summary>
    protected virtual string Title => (Styles?.Start ?? start?.Style)?.Title ?? "slot_free_games";

    /// <summary>Where the games are played for an average, which the bar then names.</summary>
    protected virtual decimal? AverageBet => null;

    /// <summary>Their music goes on under the board with the total, until the base game is back.</summary>
    protected virtual bool PlaysUnderTotal => false;

    /// <summary>From the change of the stage until the base game goes on.</summary>
    protected virtual float ReturnTime => 1;

    /// <summary>Puts the stage up at once: for a player who comes back, and after a feature that was won in these games.</summary>
    public virtual void FreeRecoverUiSet()
    {
        Enter();
        TakeStage();
    }

    /// <summary>A player who comes back goes on with the next game.</summary>
    public void FreeRecover()
    {
        FreeRecoverUiSet();
        Game.GoOnToFreeSpin();
    }

    /// <summary>A player who comes back after the last game finds the board with the total.</summary>
    public void FreeCollectRecover()
    {
        FreeRecoverUiSet();
        Game.GoOnToFreeTotal();
    }

    /// <summary>The bar counts the games.</summary>
    public virtual void Count(uint played) => Bar.SetFreeGameTimes(played, Rounds.MaxRound);

    /// <summary>Tells of the games that were won on the way, before they count.</summary>
    public virtual IEnumerator<Wait> ShowFreeExtra() => more is null ? GameWait.Nothing() : Dressed(more).Ask(Rounds.ExtraRound);

    /// <summary>From the start board until the first spin may begin.</summary>
    public IEnumerator<Wait> Intro()
    {
        yield return Wait.For(ShowFreeStart());
        yield return Wait.For(Pass(isIn: true, () =>
        {
            Hub.winSymbolSystemBase.WinSymbolInit();
            Enter();
            Hub.Sounds.Keep(Music);
        }));
        yield return Wait.For(Open());
        TakeStage();
    }

    /// <summary>From the board with the total until the base game is back.</summary>
    internal IEnumerator<Wait> Collect()
    {
        if (!PlaysUnderTotal)
        {
            Hub.Sounds.StepBack(Music);
        }

        yield return Wait.For(ShowFreeWin(Hub.Data.decTotalWinNum));
        yield return Wait.For(Pass(isIn: false, () =>
        {
            Hub.bInFreeGame = false;
            Hub.winSymbolSystemBase.WinSymbolInit();
            Hub.Stage.GoHome();
            LeaveStage();
            Game.BringMusicBack();
        }));
        yield return ReturnTime;
    }

    /// <summary>Ends when the start board has gone.</summary>
    protected virtual IEnumerator<Wait> ShowFreeStart() => Dressed(StartBoard).Ask(Rounds.MaxRound);

    /// <summary>Ends when the win is collected and its board has gone.</summary>
    protected virtual IEnumerator<Wait> ShowFreeWin(decimal win) => Dressed(TotalBoard).Collect(win);

    /// <summary>The passage into the games or out of them, which changes the stage while it hides it.</summary>
    protected virtual IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if ((isIn && Hub.Stage.HasPlace(Place) ? Hub.Stage.PassageTo(Place) : Hub.Stage.PassageHome()) is { } passage)
        {
            yield return Wait.For(passage.Play(change));
            yield break;
        }

        yield return Cover();
        change();
    }

    /// <summary>Starts what hides the screen, and waits until it does.</summary>
    protected virtual Wait Cover() => Wait.Frame;

    protected virtual void EnterStage()
    {
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);
        Bar.NameCount(Title);
        if (AverageBet is { } bet)
        {
            Bar.SetAverageBet(bet);
        }
    }

    protected virtual void LeaveStage()
    {
        Bar.SetFreePanelClose();
        Hub.MainReels.SetFaces(Hub.Data.bgScreenTable);
    }

    /// <summary>What happens on the new stage before the first spin.</summary>
    protected virtual IEnumerator<Wait> Open()
    {
        yield return .5f;
    }

    /// <summary>One of the three boards, in the style of the games that are played now.</summary>
    protected AskingBoard Dressed(AskingBoard board)
    {
        board.Style = (board.Is(start) ? Styles?.Start : board.Is(more) ? Styles?.More : Styles?.Total) ?? board.Style;
        return board;
    }

    private void Enter()
    {
        EnterStage();
        Hub.Stage.GoTo(Place);
    }

    private void TakeStage() => (Game.OnStage, Hub.bInFreeGame, Hub.bFreeCollectedCanShowWin) = (this, true, false);
}
