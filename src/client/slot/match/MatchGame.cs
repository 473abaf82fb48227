namespace Kavora.Client;

/// <summary>
/// The jackpot match: the player turns pieces until a jackpot has shown three times. The server has fixed what each pick shows. Picks are told
/// one request after another; those made meanwhile go out together.
/// </summary>
public abstract class MatchGame : SlotFeature
{
    public float fWaitSendNextTime = .25f;

    private readonly List<int> _picks = [];
    private readonly SceneCover _passage;

    /// <summary>How many picks the server knows, and how many the board shows.</summary>
    private int _sent;
    private int _shown;

    /// <summary>The longest list of cards so far: later replies tell fewer.</summary>
    private IReadOnlyList<int> _cards = [];

    /// <summary>Where the match was won.</summary>
    private string? _home;

    protected MatchGame(MatchBoard board, MatchMainGame game, FeatureBoards boards, BoardStyle result)
        : base(new Node(game.Node, "match-game"))
    {
        (Board, Game) = (board, game);
        board.Picked = Pick;
        _passage = game.slotGameManager.Stage.PassageTo(SlotStage.Match);
        ResultBoard = boards.Add("jackpot", result);
    }

    public MatchBoard Board { get; }

    /// <summary>The board that tells the prize and collects it.</summary>
    protected AskingBoard ResultBoard { get; }

    /// <summary>What the server calls the match.</summary>
    public virtual Gs.EnumGameType GameType => Gs.EnumGameType.GameMatch;

    protected override MatchMainGame Game { get; }

    protected abstract IReadOnlyList<string> Prizes { get; }

    /// <summary>Whether picks are taken without a request that opens the board.</summary>
    protected abstract bool IsOpen { get; }

    /// <summary>The number of picks with which the first request goes out.</summary>
    protected virtual int FirstRequestAt => 1;

    /// <summary>The match was decided before the player came back to it.</summary>
    protected bool WasDecided { get; private set; }

    /// <summary>Seconds for which the match stands at least once its prize is paid.</summary>
    protected virtual float StaysPaid => 0;

    /// <summary>What the match has won; asked before the collect.</summary>
    protected virtual decimal Prize => Data.decCollectGameWin;

    /// <summary>The jackpot that was won, from 0 for the smallest; below 0 if nothing tells it.</summary>
    protected int Won => Read().Won ?? CardAt(_shown - 1);

    private bool IsDecided => Read().Deciding is > 0 and var picks ? _shown >= picks : Board.Won is not null;

    /// <summary>The server has all picks, whether or not it names the match as the next game until the prize is collected.</summary>
    private bool IsOver => Data.nextGameType != GameType || IsDecided && _sent == _picks.Count;

    /// <summary>What a jackpot pays. Without prizes in the reply it is worth what its bar shows.</summary>
    public decimal PrizeOf(int jackpot) =>
        ServerNumber.DecimalIn(Prizes.ElementAtOrDefault(jackpot)) ?? Hub.gameJpManager!.list_JpNumAni[jackpot].Amount;

    protected override IEnumerator<Wait> Intro()
    {
        _cards = [];
        yield return Wait.For(Announce());
        yield return Wait.For(AskForCards());
        Board.Tell(PrizeOf);
        yield return Wait.For(_passage.Play(PutUp));
    }

    protected override void Restore()
    {
        _cards = [];
        PutUp();
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.For(AskForCards());
        if (HasReturned)
        {
            ShowEarlierPicks();
        }

        WasDecided = HasReturned && IsOver;
        BeginMusic();
        Board.Accept(!IsDecided);
        while (!IsOver)
        {
            yield return Wait.Until(() => _picks.Count > _sent && _picks.Count >= FirstRequestAt);
            Send(_picks, _sent);
            _sent = _picks.Count;
            yield return Reply();
            LearnCards();
            Reveal();
            yield return fWaitSendNextTime;
        }

        Board.Accept(false);
        yield return Wait.For(ShowResult());
    }

    protected override IEnumerator<Wait> Collect()
    {
        int won = Won;
        decimal prize = Prize;
        double paidAt = 0;
        yield return Wait.For(ResultBoard.Dress(won).Collect(prize, () =>
        {
            paidAt = World.Time;
            PrizeComes(prize);
        }));
        if (won >= 0)
        {
            Hub.gameJpManager!.SetJpNumByType(won);
        }

        yield return (float)Math.Max(0, paidAt + StaysPaid - World.Time);
        yield return Wait.For(GoHome());
    }

    /// <summary>The match as the last reply tells it.</summary>
    protected abstract MatchTold Read();

    /// <summary>What happens beside the reels before the board comes, and to the music.</summary>
    protected abstract IEnumerator<Wait> Announce();

    /// <summary>Sends the request that opens the board.</summary>
    protected virtual void Open() => Link.SendStep();

    /// <param name="picks">All places so far, from 0.</param>
    /// <param name="known">How many of them the server knows.</param>
    protected abstract void Send(IReadOnlyList<int> picks, int known);

    /// <summary>The player has touched a piece, or has come back to the pieces that he had touched.</summary>
    protected virtual void Picked(IReadOnlyList<int> picks)
    {
    }

    /// <summary>Picks that were made before a break and did not reach the server.</summary>
    protected virtual IEnumerable<int> Unsent(int known) => [];

    /// <summary>Begins the music of the match, which has picks to take or was decided earlier.</summary>
    protected virtual void BeginMusic() => Hub.Sounds.KeepPlaying(Game.cues.MatchMusic);

    /// <summary>The third piece of a kind has turned.</summary>
    protected virtual void Decided() => Game.cues.Matched.Play();

    /// <summary>Leads from the end of the picks to the board with the prize: <see cref="Shine"/>, and then <see cref="TurnRest"/>.</summary>
    protected abstract IEnumerator<Wait> ShowResult();

    /// <summary>Lets the pieces that have won shine after so many seconds, but not before their gems are lit.</summary>
    protected IEnumerator<Wait> Shine(float after)
    {
        yield return after;
        if (!Board.IsLit)
        {
            yield return Wait.Until(() => Board.IsLit);
        }

        Board.Celebrate(Won, Prizes.Count == 0 ? Prize : null);
    }

    /// <summary>Lets the pieces that were not picked show what they hid.</summary>
    protected void TurnRest() => Board.TurnRest(Read().Rest);

    /// <summary>The server has paid the prize, and its board is about to go.</summary>
    protected virtual void PrizeComes(decimal prize)
    {
    }

    protected virtual IEnumerator<Wait> GoHome() => _passage.Play(PutAway);

    protected virtual void PutUp()
    {
        _picks.Clear();
        _sent = _shown = 0;
        Game.wins.WinSymbolInit();
        _home = Hub.Stage.Feature;
        Hub.Stage.GoTo(SlotStage.Match);
        Board.PutUp(PrizeOf);
    }

    protected virtual void PutAway()
    {
        Board.Node.Active = false;
        Hub.Stage.GoTo(_home);
    }

    private int CardAt(int pick) => pick >= 0 && pick < _cards.Count ? _cards[pick] : -1;

    private void LearnCards() => _cards = Read().Cards is { } cards && cards.Count > _cards.Count ? cards : _cards;

    private void ShowEarlierPicks()
    {
        _picks.AddRange(Read().Picks);
        _sent = _picks.Count;
        _picks.AddRange(Unsent(_sent));
        for (; _shown < _picks.Count; _shown++)
        {
            Board.Take(_picks[_shown]);
            if (CardAt(_shown) is >= 0 and var jackpot)
            {
                Board.Show(_picks[_shown], jackpot);
            }
        }

        Picked(_picks);
    }

    private IEnumerator<Wait> AskForCards()
    {
        if (!IsOpen)
        {
            Open();
            yield return Reply();
        }

        LearnCards();
    }

    /// <summary>
    /// A touch counts only when the one before has been answered on the board. A card that is not known yet waits for its reply, if one comes.
    /// </summary>
    private void Pick(int place)
    {
        if (_picks.Count > _shown || IsDecided)
        {
            return;
        }

        _picks.Add(place);
        Board.Take(place);
        Picked(_picks);
        if (_shown < _cards.Count || _picks.Count < FirstRequestAt)
        {
            Reveal();
        }
    }

    private void Reveal()
    {
        if (_shown == _picks.Count)
        {
            return;
        }

        if (CardAt(_shown) is >= 0 and var jackpot)
        {
            Game.cues.Pick.Play();
            Board.Turn(_picks[_shown], jackpot, () => Game.cues.Gem?.Play());
        }

        _shown++;
        if (IsDecided)
        {
            Board.Accept(false);
            Decided();
        }
    }
}
