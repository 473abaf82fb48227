namespace Kavora.Client;

/// <summary>
/// Free games: a board at their start, one for more games, one with their total, and a stage that comes and goes behind a cover. The main game
/// spins them on its own reels, on the states 7 to 11. A <see cref="SeparateFreeGame"/> spins by itself.
/// </summary>
public abstract partial class FreeGame(Node node, AskingBoard? start = null, AskingBoard? more = null, AskingBoard? total = null) : StagedFeature(node)
{
    /// <summary>What the bar counts to in the spin under way; nothing before the first.</summary>
    private (uint Played, uint All) _counted;

    /// <summary>Free games with the usual three boards, which are named after the node.</summary>
    /// <param name="figure">The machine's picture on them, until <see cref="BoardStyles"/> says otherwise.</param>
    protected FreeGame(Node node, FeatureBoards boards, string figure)
        : this(
            node,
            boards.Add(node.Name, BoardStyle.FreeGames(figure)),
            boards.Add(node.Name + "-more", BoardStyle.MoreGames(figure)),
            boards.Add(node.Name + "-total", BoardStyle.FreeTotal(figure)))
    {
    }

    public abstract AudioSourceCtrl Music { get; }

    /// <summary>The games that are played now are super free games. While they run, their record may already tell of others that come next.</summary>
    public virtual bool IsSuper => IsOnStage ? Hub.bInSuperFreeGame : FreeCount.CurrGame == Gs.EnumGameType.GameSuperfree;

    public override bool IsAtAverage => IsSuper;

    public override bool JackpotsGoByAverage => IsAtAverage;

    /// <summary>The house that the free games go to, as its folder is called.</summary>
    protected virtual string HouseName => IsSuper || FreeCount.CurrGame == Gs.EnumGameType.GameMega ? SlotStage.SuperFreeGames : SlotStage.FreeGames;

    /// <summary>The music of the base game ends when the intro of the free games begins.</summary>
    public virtual bool StopsMusic => true;

    protected virtual AskingBoard StartBoard => start ?? throw new InvalidOperationException($"{Node.Path} has no start board; override ShowFreeStart");

    /// <summary>The board that tells of more games; without it nothing does.</summary>
    protected virtual AskingBoard? MoreBoard => more;

    protected virtual AskingBoard TotalBoard => total ?? throw new InvalidOperationException($"{Node.Path} has no board for its total; override ShowFreeWin");

    /// <summary>Shows the wins of games that have reels of their own.</summary>
    protected virtual SlotWinSymbols? OwnWins => null;

    /// <summary>The count of these games. Only a <see cref="SeparateFreeGame"/> can have another than the hub's.</summary>
    protected virtual Gs.CommonFreeGameInfo FreeCount => Hub.FreeCount;

    /// <summary>How the boards look and sound in the games that are played now; none where they were handed over ready.</summary>
    protected virtual FreeBoardStyles? BoardStyles => null;

    /// <summary>Key of the name under which the bar counts the games.</summary>
    protected virtual string Title => (BoardStyles?.Start ?? start?.Style)?.Title ?? (IsSuper ? "slot_super_free_games" : "slot_free_games");

    /// <summary>Seconds after which the next spin begins without a press.</summary>
    protected internal virtual float SpinsItselfAfter => 1;

    /// <summary>A press begins the next spin before it begins by itself.</summary>
    protected internal virtual bool TakesPress => true;

    /// <summary>The button clicks when a spin begins.</summary>
    protected internal virtual bool IsSpinPressHeard => true;

    /// <summary>Seconds from the last game to the board with the total.</summary>
    protected internal virtual float TotalComesAfter => 1;

    /// <summary>The bar shows the bet beside the count of the games.</summary>
    protected virtual bool ShowsBet => !IsAtAverage;

    /// <summary>The symbols that have won more games rest once these have been told; otherwise they dance until the next spin.</summary>
    protected virtual bool MoreGamesClearWins => false;

    /// <summary>The music of the free games goes on under the board with the total, until the base game is back.</summary>
    protected virtual bool MusicPlaysUnderTotal => false;

    /// <summary>Seconds from the change of the stage until the base game goes on.</summary>
    protected virtual float PauseAfterReturn => 1;

    /// <summary>Puts the stage of the free games up at once: for a player who comes back, and after a feature that was won in them.</summary>
    public virtual void ReturnToStage() => TakeStage();

    /// <summary>The bar counts the games.</summary>
    public virtual void Count(uint played) => Bar.SetFreeGameTimes(played, FreeCount.MaxRound);

    /// <summary>The next free game begins, and the bar counts it.</summary>
    internal void CountNext()
    {
        _counted = (FreeCount.CurrRound + 1, FreeCount.MaxRound);
        Count(FreeCount.CurrRound + 1);
    }

    /// <summary>Gives the bar back to the free games after a feature that was won in them.</summary>
    internal void CountOn()
    {
        Game.Playing = this;
        TakeBar();
        if (IsRecorded)
        {
            Count(FreeCount.CurrRound);
        }
    }

    /// <summary>Tells of the games that were won on the way, before they count.</summary>
    public virtual IEnumerator<Wait> ShowFreeExtra() => MoreBoard is { } board ? Dressed(board, BoardStyles?.More).Ask(FreeCount.ExtraRound) : GameWait.Nothing();

    /// <summary>Leads from the start board to the moment at which the first spin may begin.</summary>
    public IEnumerator<Wait> Enter()
    {
        Data.CountAnew(FreeCount);
        _counted = default;
        yield return Wait.For(ShowFreeStart());
        yield return Wait.For(Pass(isIn: true, () =>
        {
            Hub.winSymbolSystemBase.WinSymbolInit();
            TakeStage();
        }));
        yield return Wait.For(BeforeFirstSpin());
    }

    /// <summary>Shows the games that were won on the way, and counts them from then on.</summary>
    internal IEnumerator<Wait> AddGames()
    {
        yield return Wait.For(Game.ShowTrigger(isMore: true));
        yield return Wait.For(ShowFreeExtra());
        if (MoreGamesClearWins)
        {
            Hub.winSymbolSystemBase.WinSymbolInit();
        }

        Game.FoldExtraRounds();
        Count(FreeCount.CurrRound);
        BringMusicBack();
    }

    /// <summary>The main game plays the games, and goes on after them.</summary>
    private protected override SpecialSteps MakeSteps() => new(this) { Intro = Intro, Collect = Collect };

    protected override IEnumerator<Wait> Intro()
    {
        if (StopsMusic)
        {
            Hub.Sounds.StopMusic();
        }

        return Enter();
    }

    protected override void Restore() => ReturnToStage();

    protected override IEnumerator<Wait> Collect()
    {
        var music = Music;
        Hub.bFreeCollectedCanShowWin = false;
        if (!MusicPlaysUnderTotal)
        {
            music.Stop();
        }

        yield return Wait.For(ShowFreeWin(Data.decTotalWinNum));
        yield return Wait.For(Pass(isIn: false, () =>
        {
            Hub.bInFreeGame = Hub.bInSuperFreeGame = false;
            Hub.JackpotAverage = null;
            Hub.winSymbolSystemBase.WinSymbolInit();
            Hub.Stage.GoHome();
            Game.ShowWinsWith(null);
            LeaveStage();
        }));
        yield return PauseAfterReturn;
        if (!Game.IsFreeNext)
        {
            music.Stop();
        }

        Hub.bFreeCollectedCanShowWin = true;
    }

    /// <summary>Shows the start board, and ends when that has gone.</summary>
    protected virtual IEnumerator<Wait> ShowFreeStart() => Dressed(StartBoard, BoardStyles?.Start).Ask(FreeCount.MaxRound);

    /// <summary>Shows the board with the total, and ends when the win is collected and the board has gone.</summary>
    protected virtual IEnumerator<Wait> ShowFreeWin(decimal win) => Dressed(TotalBoard, BoardStyles?.Total).Collect(win);

    /// <summary>The passage into the games or out of them, which changes the stage while it hides it.</summary>
    protected virtual IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if ((isIn && Hub.Stage.HasHouse(HouseName) ? Hub.Stage.PassageTo(HouseName) : Hub.Stage.PassageHome()) is { } passage)
        {
            yield return Wait.For(passage.Play(change));
            yield break;
        }

        yield return Wait.Frame;
        change();
    }

    /// <summary>The stage of the free games comes, behind the passage or for a player who comes back; their count tells how far they are.</summary>
    protected virtual void EnterStage() => TakeBar();

    /// <summary>The bar shows the count of the games, their name and perhaps their bet.</summary>
    protected internal virtual void TakeBar()
    {
        var (played, all) = IsRecorded || _counted.All == 0 ? (FreeCount.CurrRound, FreeCount.MaxRound) : _counted;
        Bar.SetFreePanelOpen(played, all, Hub.PlayedBet);
        Bar.m_goFreeGameTotalBetPanel.Active = ShowsBet;
        Bar.NameCount(Title);
    }

    /// <summary>The stage of the free games goes.</summary>
    protected virtual void LeaveStage()
    {
        Bar.SetFreePanelClose();
        Hub.MainReels.SetFaces(Data.bgScreenTable);
    }

    /// <summary>What happens on the stage of the free games before their first spin.</summary>
    protected virtual IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return .5f;
    }

    /// <summary>Further games have been told. The tune of the free games has made room for that and comes back, unless the next spin brings it.</summary>
    protected virtual void BringMusicBack()
    {
        if (Game.Cues.MusicReturns == MusicReturn.AfterRound)
        {
            Hub.Sounds.KeepPlaying(Music, MachineSounds.FadeTime);
        }
    }

    /// <summary>A board in the style that it has in the games that are played now.</summary>
    protected static AskingBoard Dressed(AskingBoard board, BoardStyle? style)
    {
        board.Style = style ?? board.Style;
        return board;
    }

    /// <summary>The stage of these free games stands.</summary>
    private bool IsOnStage => ReferenceEquals(Game.FreeGamesOnStage, this);

    /// <summary>The record counts these games, and not yet others that they have led to.</summary>
    private bool IsRecorded => IsSuper || FreeCount.CurrGame != Gs.EnumGameType.GameSuperfree;

    private void TakeStage()
    {
        Game.FreeGamesBegun = this;
        (Hub.bInFreeGame, Hub.bInSuperFreeGame) = (true, IsSuper);
        Game.Playing = this;
        Hub.Stage.LeaveFor(HouseName);
        EnterStage();
        Game.ShowWinsWith(OwnWins);
        Hub.Stage.GoTo(HouseName);
    }
}
