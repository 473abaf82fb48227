namespace Kavora.Client;

/// <summary>
/// The jackpot match: the player turns pieces until a jackpot has shown three times. The server has fixed what each pick shows. Picks are told
/// one request after another; those made meanwhile go out together.
/// </summary>
public abstract class MatchGame : SlotFeature
{
    [Scene] public SceneCover interlude = null!;
    public float fWaitSendNextTime = .25f;

    private readonly List<int> _picks = [];
    private readonly AskingBoard _result;

    /// <summary>Picks that the server knows, and picks that the board shows.</summary>
    private int _sent;
    private int _shown;

    private int[]? _order;
    private bool _isResumed;

    protected MatchGame(MatchBoard board, MatchMainGame game, FeatureBoards boards, string figure)
        : base(new Node(board.Node.Parent!, "match-game"))
    {
        (Board, Game) = (board, game);
        board.Picked = Pick;
        _result = boards.Add("jackpot", BoardStyle.Jackpot(figure));
        _result.Answered += CollectPressed;
    }

    public MatchBoard Board { get; }

    /// <summary>What the server calls it.</summary>
    public virtual Gs.EnumGameType Kind => Gs.EnumGameType.GameMatch;

    protected virtual AudioSourceCtrl? ResultSound => null;

    protected override MatchMainGame Game { get; }

    protected override Exit Exit => Exit.ShowWin;

    /// <summary>The cards of the last reply, where the server tells the match with cards.</summary>
    protected virtual Gs.CommonCardScreen? CardScreen => null;

    /// <summary>The picks that decide the match, where the server tells them; otherwise 0.</summary>
    protected virtual uint MaxPicks => 0;

    /// <summary>The jackpots in the order of the picks, then the hidden ones, as far as they are known; 0 is the smallest, -1 shows nothing.</summary>
    protected virtual IReadOnlyList<int> Cards => CardScreen is { } screen ? _order ??= OrderOf(screen) : [];

    /// <summary>The places that the server knows as picked, from 0.</summary>
    protected abstract IEnumerable<int> Recorded { get; }

    protected abstract IReadOnlyList<string> Prizes { get; }

    /// <summary>Whether picks are taken without a request that opens the board.</summary>
    protected abstract bool IsOpen { get; }

    /// <summary>Nothing is sent before so many picks are made.</summary>
    protected virtual int FirstRequestAt => 1;

    /// <summary>A pick is shown and heard only when its own reply has come.</summary>
    protected virtual bool WaitsForReply => false;

    /// <summary>Seconds from the deciding pick to its sound.</summary>
    protected virtual float MatchedAfter => 0;

    /// <summary>What the match has won; asked before the collect.</summary>
    protected virtual decimal Prize => Data.decCollectGameWin;

    /// <summary>What the pieces hid that were not picked.</summary>
    protected virtual IEnumerable<(int Place, int Jackpot)> Unpicked =>
        Enumerable.Range(0, Board.Pieces.Count).Except(_picks).Zip(CardScreen is { } last ? last.KeepCardList.Select(JackpotOf) : Cards.Skip(_shown));

    private bool IsDecided => MaxPicks > 0 ? _shown >= MaxPicks : Board.Won is not null;

    private int Won => CardScreen is { CardHitList: [{ CardTable.Id: > 0 and var id }, ..] } ? id - 1 : CardAt(_shown - 1);

    /// <summary>Without prizes in the reply the jackpots are worth what their bars show.</summary>
    public decimal PrizeOf(int jackpot) =>
        jackpot < Prizes.Count ? ServerNumber.Decimal(Prizes[jackpot]) : Hub.gameJpManager!.list_JpNumAni[jackpot].m_decNowNum;

    protected override IEnumerator<Wait> Intro()
    {
        (_order, _isResumed) = (null, false);
        yield return Wait.For(Announce());
        MakeRoomForPassage();
        yield return Wait.For(AskForCards());
        yield return Wait.For(interlude.Play(PutUp));
    }

    protected override void Restore()
    {
        (_order, _isResumed) = (null, true);
        PutUp();
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.For(AskForCards());
        if (_isResumed)
        {
            ShowEarlierPicks();
        }

        Game.PlayMusic(Game.cues.MatchMusic);
        Board.Accept(!IsDecided);
        while (Data.nextGameType == Kind)
        {
            yield return Wait.Until(() => _picks.Count > _sent && _picks.Count >= FirstRequestAt);
            Send(_picks, _sent);
            _sent = _picks.Count;
            yield return Reply();
            Reveal();
            yield return Seconds(fWaitSendNextTime);
        }

        Board.Accept(false);
        yield return Wait.For(Board.ShowResult(Won, [.. Unpicked], RestTurns));
    }

    protected override IEnumerator<Wait> Collect()
    {
        int won = Won;
        MakeRoomForResult();
        _result.Style = _result.Style with { Sound = ResultSound };
        yield return Wait.For(_result.Dress(won).Collect(Prize));
        if (won >= 0)
        {
            Hub.gameJpManager!.SetJpNumByType(won);
        }

        yield return Wait.For(interlude.Play(PutAway));
        Game.PlayMusic();
    }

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

    /// <summary>The pieces that were not picked show what they hid.</summary>
    protected virtual void RestTurns()
    {
    }

    protected virtual void CollectPressed()
    {
    }

    /// <summary>The music of the reels yields to the passage that leads to the board.</summary>
    protected virtual void MakeRoomForPassage() => Game.StopMusic();

    /// <summary>The music yields to the board with the prize.</summary>
    protected virtual void MakeRoomForResult() => Hub.Sounds.FadeOut(Game.cues.MatchMusic);

    protected virtual void PutUp()
    {
        _picks.Clear();
        _sent = _shown = 0;
        Game.wins.WinSymbolInit();
        Board.PutUp(PrizeOf);
    }

    protected virtual void PutAway()
    {
        Board.Node.Active = false;
        Game.StopMusic();
    }

    /// <summary>Cards number the jackpots from 1.</summary>
    private static int JackpotOf(Gs.CommonCardBase card) => card.Num - 1;

    /// <summary>The opening reply has the first card apart; that of an interrupted match lists the cards that are turned, or only the last of them.</summary>
    private int[] OrderOf(Gs.CommonCardScreen screen)
    {
        if (screen is not { CardList.Count: 0, NowCard: { } last })
        {
            return [.. screen.CardList.Concat(screen.KeepCardList).Select(JackpotOf)];
        }

        int[] told = [JackpotOf(last), .. screen.KeepCardList.Select(JackpotOf)];
        return _isResumed ? [.. Board.MissingFrom(told), .. told] : told;
    }

    private int CardAt(int pick) => pick >= 0 && pick < Cards.Count ? Cards[pick] : -1;

    private void ShowEarlierPicks()
    {
        _picks.AddRange(Recorded);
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
    }

    private IEnumerator<Wait> AskForCards()
    {
        if (!IsOpen)
        {
            Open();
            yield return Reply();
        }
    }

    /// <summary>A touch counts only when the one before has been answered on the board.</summary>
    private void Pick(int place)
    {
        if (_picks.Count > _shown || IsDecided)
        {
            return;
        }

        _picks.Add(place);
        Board.Take(place);
        if (!WaitsForReply)
        {
            Game.cues.Pick.Play();
        }

        Picked(_picks);
        if (!WaitsForReply && _shown < Cards.Count)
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
            if (WaitsForReply)
            {
                Game.cues.Pick.Play();
            }

            Board.Turn(_picks[_shown], jackpot, GemLights);
        }

        _shown++;
        if (IsDecided)
        {
            Board.Accept(false);
            Delay(MatchedAfter, Game.cues.Matched.Play);
        }
    }
}
