namespace Kavora.Client;

/// <summary>What lies round free and super free games: their look, the board of more games, the total and the way back.</summary>
public abstract class MatchFreeGame : FreeGame
{
    [Scene] public SceneCover interlude = null!;

    private readonly SlotStage _stage;
    private readonly AskingBoard _more;
    private readonly AskingBoard _total;

    protected MatchFreeGame(SlotStage stage, MatchMainGame game, FeatureBoards boards, string figure)
        : base(new Node(stage.Screen, "free-game"))
    {
        (_stage, Game) = (stage, game);
        _more = boards.Add("more-free", BoardStyle.MoreGames(figure));
        _total = boards.Add("free-result", new BoardStyle(figure, "slot_total", "", "collect"));
    }

    public bool IsSuper => Rounds.CurrGame == Gs.EnumGameType.GameSuperfree;

    public override AudioSourceCtrl Music => IsSuper ? Game.cues.SuperMusic : Game.cues.FreeMusic;

    /// <summary>It only steps back under their start.</summary>
    public override bool StopsMusic => false;

    protected override MatchMainGame Game { get; }

    protected RoundData Data => Hub.Data;

    protected override float ReturnTime => 0;

    /// <summary>What super free games are played with, as the server writes it.</summary>
    protected abstract string AverageBet { get; }

    /// <summary>Key of what these games are called.</summary>
    protected virtual string Title => IsSuper ? "match_super_free_games" : "slot_free_games";

    protected override AudioSourceCtrl ResultSound => Game.cues.FreeResult;

    /// <summary>Shown while the reels of the first spin turn; they wait for its end.</summary>
    public virtual IEnumerator<Wait> AddWilds()
    {
        yield break;
    }

    public override IEnumerator<Wait> ShowFreeExtra()
    {
        Game.FadeMusicTo(.3f, .5f);
        Game.ShowScatters();
        yield return Seconds(2);
        MoreGamesCome();
        yield return Wait.For(_more.Ask(Rounds.ExtraRound));
        Game.wins.WinSymbolInit();
    }

    public override void FreeRecoverUiSet()
    {
        base.FreeRecoverUiSet();
        Hub.MainReels.SetFaces(Rounds.ReelScreenTable);
    }

    /// <summary>Games that were chosen need no board.</summary>
    protected override IEnumerator<Wait> ShowFreeStart() => GameWait.Nothing();

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        Game.StopMusic();
        var sound = ResultSound;
        sound.Play();
        _total.Board.Caption.Text = Wording.Of(Title);
        yield return Wait.For(_total.Collect(win));
        sound.Stop();
    }

    protected override IEnumerator<Wait> Pass(bool isIn, Action change) => interlude.Play(change);

    protected override IEnumerator<Wait> Open() => GameWait.Nothing();

    protected virtual void MoreGamesCome()
    {
    }

    protected override void EnterStage()
    {
        Hub.bInFreeGame = true;
        _stage.ShowSky(IsSuper ? "sky-super" : "sky-free");
        decimal bet = IsSuper ? ServerNumber.Decimal(AverageBet) : Hub.RoundBet;
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, bet);
        Bar.m_goFreeGameTotalBetPanel.Active = !IsSuper;
        Hub.gameJpManager!.SetCurrentBet(bet);
    }

    protected override void LeaveStage()
    {
        _stage.ShowSky("sky");
        base.LeaveStage();
        Hub.gameJpManager!.SetCurrentBet(Hub.RoundBet);
        Game.PlayMusic();
    }
}
