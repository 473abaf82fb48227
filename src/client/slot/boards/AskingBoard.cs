namespace Kavora.Client;

/// <summary>
/// A board at which a feature waits: it opens with its sound, may roll a win up, and takes one press. Without a button it goes after its time.
/// </summary>
/// <remarks>
/// <code>
/// to tell                       in one step    with something in between
/// words, perhaps a count        Ask            Show, Answer, Close
/// a win that is paid later      AskWin         ShowWin, Answer, Close
/// a win that is paid for it     Collect        ShowWin, Answer, Collect
/// </code>
/// </remarks>
public sealed partial class AskingBoard : Component
{
    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;
    private readonly BoardNumber _number;
    private readonly BoardJackpot _jackpot;
    private StepTask? _standing;
    private bool _isCut;
    private bool _isLeaving;

    internal AskingBoard(FeatureBoards boards, FeatureBoard board, ISlotGameManager hub, BoardStyle style)
        : base(boards.Node)
    {
        (_boards, Board, _hub) = (boards, board, hub);
        (_number, _jackpot) = (new BoardNumber(board, hub), new BoardJackpot(hub));
        Style = style;
        board.Go?.AddClick(Press);
    }

    /// <summary>The board comes on the screen.</summary>
    public event Action? Opened;

    /// <summary>The board has its answer, by a press or by itself.</summary>
    public event Action? Answered;

    /// <summary>The win stands whole on the board.</summary>
    public event Action? Rolled { add => _number.Rolled += value; remove => _number.Rolled -= value; }

    /// <summary>The hold is over and the board begins to go.</summary>
    public event Action? Closing;

    public FeatureBoard Board { get; }

    /// <summary>True from the board's opening until it has gone.</summary>
    public bool IsOpen { get; private set; }

    public bool IsAnswered { get; private set; }

    private BoardHold HoldAfterCut => _isCut && Style.Hold is null ? _boards.HoldAfterCut : default;

    /// <summary>Tells words and perhaps a count, and ends when the board has gone.</summary>
    /// <param name="untilGone">Otherwise it ends when the board begins to go.</param>
    public IEnumerator<Wait> Ask(long? count = null, bool untilGone = true)
    {
        Show(count);
        yield return Wait.For(Finish(untilGone));
    }

    /// <summary>Tells a win that is paid later, with something else, and ends when the board has gone.</summary>
    /// <param name="untilGone">Otherwise it ends when the board begins to go.</param>
    public IEnumerator<Wait> AskWin(decimal win, bool untilGone = true)
    {
        ShowPrize(win);
        yield return Wait.For(Finish(untilGone));
    }

    /// <summary>Tells a win that the server pays when the board is answered, and ends when that has gone.</summary>
    /// <param name="paid">Runs when the server has paid it.</param>
    /// <param name="untilGone">Otherwise it ends when the board begins to go.</param>
    public IEnumerator<Wait> Collect(decimal win, Action? paid = null, bool untilGone = true)
    {
        ShowPrize(win);
        yield return Answer();
        yield return Wait.For(Collect(paid, untilGone));
    }

    /// <summary>Has the server pay what the answered board shows, and ends when that has gone.</summary>
    /// <param name="paid">Runs when the server has paid it.</param>
    /// <param name="untilGone">Otherwise it ends when the board begins to go.</param>
    public IEnumerator<Wait> Collect(Action? paid = null, bool untilGone = true)
    {
        var link = _hub.gameNetworkBase;
        link.SendCollectRequest();
        bool goesNow = (Style.GoesWithPress ?? _boards.GoesWithPress) && Board.Go is not null;
        if (goesNow)
        {
            _ = Close();
        }
        else if (HoldAfterCut is { FromPress: true, Seconds: > 0 and var hold })
        {
            _isCut = false;
            yield return hold;
        }

        yield return link.CollectReply();
        paid?.Invoke();
        var gone = goesNow ? Wait.While(() => IsOpen) : Close();
        yield return untilGone ? gone : Wait.Until(() => _isLeaving);
    }

    public void Show(long? count = null)
    {
        _number.ShowCount(count, Style);
        Open(count == 1 && LanguageManager.ContainKey(_caption + "_one") ? _caption + "_one" : _caption, null);
    }

    public void ShowPrize(decimal win)
    {
        _number.ShowPrize(win, Style);
        Open(_caption, win);
    }

    /// <summary>Waits until the board is pressed or has answered itself.</summary>
    public Wait Answer() => Wait.Until(() => IsAnswered);

    /// <summary>Answers the open board as a press does, without its sound.</summary>
    public void Accept()
    {
        if (IsOpen && !IsAnswered)
        {
            _isCut = _number.Rolls;
            TakeAnswer();
        }
    }

    /// <summary>Closes after the hold, whether or not the caller waits until it has gone.</summary>
    public Wait Close()
    {
        if (IsOpen)
        {
            Stand(Go());
        }

        return Wait.While(() => IsOpen);
    }

    private IEnumerator<Wait> Finish(bool untilGone)
    {
        yield return Answer();
        var gone = Close();
        if (untilGone)
        {
            yield return gone;
        }
        else if (!_isLeaving)
        {
            yield return Wait.Until(() => _isLeaving);
        }
    }

    private void Open(string caption, decimal? win)
    {
        (IsOpen, IsAnswered, _isCut, _isLeaving) = (true, false, false, false);
        if (caption.Length > 0)
        {
            Board.Caption.Says(caption, _values);
        }

        _jackpot.StandOn(win);
        Stand(AwaitPress());
    }

    private void Stand(IEnumerator<Wait> steps)
    {
        _standing?.Stop();
        Board.Go?.Interactable = false;
        _standing = Run(steps);
    }

    private IEnumerator<Wait> AwaitPress()
    {
        Run(_jackpot.Call(Style));
        float locked = Math.Min(Style.LockedFor, Style.GoesAfter);
        Appear();
        yield return locked;
        Board.Go?.Interactable = true;
        yield return GameWait.Until(() => IsAnswered, Style.GoesAfter - locked);
        TakeAnswer();
    }

    private void Appear()
    {
        _boards.Open(Board);
        if (_number.IsWin)
        {
            bool isLater = _number.Rolls && Style.RollsAfter > 0;
            Board.Feast.Await(isLater && _jackpot.Level is { } level ? JackpotKit.GemOf(World, level) : null);
        }
        else if (_coin is var (symbol, worth) && !_number.HasCount)
        {
            Board.Feast.Begin(_hub.Stage.View.Symbols, symbol, worth);
        }
        else
        {
            Board.Feast.Begin(_boards.SymbolOf(Style), _brought is null ? null : _boards.PictureOf(_brought), _seal, _number.HasCount);
        }

        Opened?.Invoke();
        if (Style.Sound is { } sound)
        {
            sound.StopFadeTween();
            sound.ResumeOriVolume();
            sound.Play();
        }

        _number.Await(Style);
        Run(Roll());
    }

    private IEnumerator<Wait> Roll()
    {
        if (Style.RollsAfter > 0)
        {
            yield return Style.RollsAfter;
        }

        _number.Roll(Style);
    }

    private void Press()
    {
        if (Style.PressSound is { } press)
        {
            _hub.soundSystemCommon_Slot.Play(press);
        }

        Accept();
    }

    private void TakeAnswer()
    {
        if (IsAnswered)
        {
            return;
        }

        IsAnswered = true;
        Board.Go?.Interactable = false;
        _number.End(Style);
        Answered?.Invoke();
    }

    private IEnumerator<Wait> Go()
    {
        if ((Style.Hold ?? HoldAfterCut.Seconds) is > 0 and var hold)
        {
            yield return hold;
        }

        if (_boards.SoundFades is { } fades)
        {
            Style.Sound?.FadeAway(fades);
        }

        _jackpot.Hush(Style);
        _boards.Close(Board, Style.ClosesFor ?? _boards.ClosesFor);
        _isLeaving = true;
        Closing?.Invoke();
        yield return Wait.While(() => Board.Node.Active);
        _jackpot.StartBarAnew();
        IsOpen = false;
    }
}
