namespace Kavora.Client;

/// <summary>What lies round free and super free games: their look, the board of more games, the total and the way back.</summary>
public abstract class MatchFreeGame : MatchFeature
{
    [Scene] public SceneCover interlude = null!;

    private readonly SlotStage _stage;
    private readonly AskingBoard _more;
    private readonly AskingBoard _total;

    protected MatchFreeGame(SlotStage stage, MatchMainGame game, FeatureBoards boards, string figure)
        : base(new Node(stage.Screen, "free-game"), game)
    {
        _stage = stage;
        _more = boards.Add("more-free", BoardStyle.MoreGames(figure));
        _total = boards.Add("free-result", new BoardStyle(figure, "slot_total", "", "collect"));
    }

    public bool IsSuper => Rounds.CurrGame == Gs.EnumGameType.GameSuperfree;

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    /// <summary>What super free games are played with, as the server writes it.</summary>
    protected abstract string AverageBet { get; }

    /// <summary>Key of what these games are called.</summary>
    protected virtual string Title => IsSuper ? "match_super_free_games" : "slot_free_games";

    protected virtual AudioSourceCtrl ResultSound => Game.cues.FreeResult;

    /// <summary>From what has won the games to their first spin.</summary>
    public virtual IEnumerator<Wait> Start() => interlude.Play(PutUp);

    /// <summary>Shown while the reels of the first spin turn; they wait for its end.</summary>
    public virtual IEnumerator<Wait> AddWilds()
    {
        yield break;
    }

    /// <summary>Shows the games that were won on the way.</summary>
    public virtual IEnumerator<Wait> AddRounds()
    {
        Game.FadeMusicTo(.3f, .5f);
        Game.ShowScatters();
        yield return GameWait.Seconds(2);
        MoreGamesCome();
        yield return Wait.For(_more.Ask(Rounds.ExtraRound));
        Game.wins.WinSymbolInit();
    }

    public IEnumerator<Wait> Finish()
    {
        Game.StopMusic();
        var sound = ResultSound;
        sound.Play();
        _total.Board.Caption.Text = Wording.Of(Title);
        yield return Wait.For(_total.Collect(Data.decTotalWinNum));
        sound.Stop();
        yield return Wait.For(interlude.Play(PutAway));
        Game.PlayMusic();
    }

    /// <summary>Puts the games up as the player left them.</summary>
    public virtual void Recover()
    {
        PutUp();
        Hub.MainReels.SetFaces(Rounds.ReelScreenTable);
    }

    /// <summary>So many games have begun.</summary>
    public virtual void Count(uint played) => Hub.barBottomGame.SetFreeGameTimes(played, Rounds.MaxRound);

    protected virtual void MoreGamesCome()
    {
    }

    protected virtual void PutUp()
    {
        Hub.bInFreeGame = true;
        Game.wins.WinSymbolInit();
        ShowSky(IsSuper ? "sky-super" : "sky-free");
        decimal bet = IsSuper ? ServerNumber.Decimal(AverageBet) : Hub.RoundBet;
        Hub.barBottomGame.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, bet);
        Hub.barBottomGame.m_goFreeGameTotalBetPanel.Active = !IsSuper;
        Hub.gameJpManager!.SetCurrentBet(bet);
    }

    protected virtual void PutAway()
    {
        Hub.bInFreeGame = false;
        Game.wins.WinSymbolInit();
        ShowSky("sky");
        Hub.MainReels.SetFaces(Data.bgScreenTable);
        Hub.barBottomGame.SetFreePanelClose();
        Hub.gameJpManager!.SetCurrentBet(Hub.RoundBet);
    }

    private void ShowSky(string sky) => _stage.ShowSky(sky);
}
