namespace Kavora.Client;

/// <summary>
/// The jackpot match: the player turns pieces until a jackpot has shown three times. The server has fixed what each pick shows. Picks are told
/// one request after another; those made meanwhile go out together.
/// </summary>
public abstract class MatchGame : MatchFeature
{
    [Scene] public SceneCover interlude = null!;
    public float fWaitSendNextTime = .25f;

    private readonly List<int> _picks = [];
    private readonly AskingBoard _result;

    /// <summary>Picks that the server knows, and picks that the board shows.</summary>
    private int _sent;
    private int _shown;

    protected MatchGame(MatchBoard board, MatchMainGame game, FeatureBoards boards, string figure)
        : base(new Node(board.Node.Parent!, "match-game"), game)
    {
        Board = board;
        board.Picked = Pick;
        _result = boards.Add("jackpot", BoardStyle.Jackpot(figure));
    }

    public MatchBoard Board { get; }

    /// <summary>What the server calls it.</summary>
    public virtual Gs.EnumGameType Kind => Gs.EnumGameType.GameMatch;

    /// <summary>The jackpots in the order of the picks and then those that stay hidden, as far as they are known; 0 is the smallest.</summary>
    protected abstract IReadOnlyList<int> Cards { get; }

    /// <summary>The places that the server knows as picked, from 0.</summary>
    protected abstract IEnumerable<int> Recorded { get; }

    protected abstract IReadOnlyList<string> Prizes { get; }

    /// <summary>Whether picks are taken without a request that opens the board.</summary>
    protected abstract bool IsOpen { get; }

    /// <summary>Nothing is sent before so many picks are made.</summary>
    protected virtual int FirstRequestAt => 1;

    public IEnumerator<Wait> Play()
    {
        yield return Wait.For(Announce());
        Game.StopMusic();
        yield return Wait.For(AskForCards());
        yield return Wait.For(interlude.Play(PutUp));
        yield return Wait.For(PlayOn());
    }

    public IEnumerator<Wait> Recover()
    {
        PutUp();
        yield return Wait.For(AskForCards());
        _picks.AddRange(Recorded);
        _sent = _picks.Count;
        _picks.AddRange(Unsent(_sent));
        for (; _shown < _picks.Count; _shown++)
        {
            Board.Show(_picks[_shown], Cards[_shown]);
        }

        yield return Wait.For(PlayOn());
    }

    /// <summary>The cards of a screen, which numbers jackpots from 1.</summary>
    protected static int[] CardsOf(Gs.CommonCardScreen? screen) => screen is null ? [] : [.. screen.CardList.Concat(screen.KeepCardList).Select(card => card.Num - 1)];

    /// <summary>What happens beside the reels before the board comes.</summary>
    protected abstract IEnumerator<Wait> Announce();

    /// <summary>Sends the request that opens the board.</summary>
    protected virtual void Open() => Link.SendStep();

    /// <param name="picks">All places so far, from 0.</param>
    /// <param name="known">How many of them the server knows.</param>
    protected abstract void Send(IReadOnlyList<int> picks, int known);

    /// <summary>The player has touched a piece.</summary>
    protected virtual void Picked(IReadOnlyList<int> picks)
    {
    }

    /// <summary>Picks that were made before a break and did not reach the server.</summary>
    protected virtual IEnumerable<int> Unsent(int known) => [];

    /// <summary>A pick has lit its jackpot's next gem.</summary>
    protected virtual void GemLights()
    {
    }

    protected virtual void ResultComes()
    {
    }

    protected virtual void PutUp()
    {
        _picks.Clear();
        _sent = _shown = 0;
        Game.wins.WinSymbolInit();
        Board.PutUp(Prizes);
    }

    protected virtual void PutAway()
    {
        Board.Node.Active = false;
        Game.StopMusic();
    }

    private IEnumerator<Wait> AskForCards()
    {
        if (!IsOpen)
        {
            Open();
            yield return Reply;
        }
    }

    private IEnumerator<Wait> PlayOn()
    {
        Game.PlayMusic(Game.cues.MatchMusic);
        Board.Accept(Board.Won is null);
        while (Data.nextGameType == Kind)
        {
            yield return Wait.Until(() => _picks.Count > _sent && _picks.Count >= FirstRequestAt);
            Send(_picks, _sent);
            _sent = _picks.Count;
            yield return Reply;
            Reveal();
            yield return fWaitSendNextTime;
        }

        int won = Cards[_shown - 1];
        yield return Wait.For(Board.ShowResult(won, [.. Cards.Skip(_shown)]));
        yield return Wait.For(OfferJackpot(won));
        yield return Wait.For(interlude.Play(PutAway));
        Game.PlayMusic();
    }

    private IEnumerator<Wait> OfferJackpot(int won)
    {
        Hub.Sounds.FadeOut(Game.cues.MatchMusic);
        ResultComes();
        yield return Wait.For(_result.Dress(won).Collect(Data.decCollectGameWin));
        Hub.gameJpManager!.SetJpNumByType(won);
    }

    /// <summary>A touch counts only when the one before has been answered on the board.</summary>
    private void Pick(int place)
    {
        if (_picks.Count > _shown || Board.Won is not null)
        {
            return;
        }

        _picks.Add(place);
        Board.Take(place);
        Game.cues.Pick.Play();
        Picked(_picks);
        Reveal();
    }

    private void Reveal()
    {
        if (_shown == _picks.Count || _shown >= Cards.Count)
        {
            return;
        }

        Board.Turn(_picks[_shown], Cards[_shown], GemLights);
        _shown++;
        if (Board.Won is not null)
        {
            Board.Accept(false);
            Game.cues.Matched.Play();
        }
    }
}
