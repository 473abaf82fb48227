namespace Kavora.Client;

/// <summary>
/// A board at which a feature waits: it opens with its sound, may roll a win up, and takes one press. A task plays the whole of it as one
/// step; a feature that is led by the machine's states shows it, takes the press and closes it. Both ways keep the times of its style.
/// </summary>
public sealed partial class AskingBoard : Component
{
    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;
    private readonly BoardNumber _number;
    private readonly BoardJackpot _jackpot;
    private StepTask? _standing;
    private Tween? _fade;
    private bool _isCut;
    private bool _hasPress;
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

    /// <summary>The win stands whole.</summary>
    public event Action? Rolled { add => _number.Rolled += value; remove => _number.Rolled -= value; }

    /// <summary>The hold is over and the board begins to go.</summary>
    public event Action? Closing;

    public FeatureBoard Board { get; }

    /// <summary>From its opening until it has gone.</summary>
    public bool IsOpen { get; private set; }

    public bool IsAnswered { get; private set; }

    /// <summary>Writes these lines when it opens, when it is answered and when it goes.</summary>
    public void Log(string shown, string? pressed = null, string? collected = null)
    {
        Opened += () => World.Log.Info(shown);
        Answered += pressed is null ? null : () => World.Log.Info(pressed);
        Closing += collected is null ? null : () => World.Log.Info(collected);
    }

    private float HoldAfterCut => _isCut ? Style.HoldAfterCut ?? _boards.HoldAfterCut : 0;

    /// <summary>Tells a count, or nothing but its words, and ends when it is answered and has gone.</summary>
    /// <param name="pressed">Runs before the board goes.</param>
    public IEnumerator<Wait> Ask(long? count = null, Action? pressed = null)
    {
        Show(count);
        yield return Answer();
        pressed?.Invoke();
        yield return Close();
    }

    /// <summary>The same for a caller that goes on while the board goes.</summary>
    public IEnumerator<Wait> Tell(long? count = null)
    {
        Show(count);
        yield return Answer();
        _ = Close();
    }

    /// <summary>The same with a win that rolls up, and is paid later.</summary>
    public IEnumerator<Wait> TellWin(decimal win)
    {
        ShowWin(win);
        yield return Answer();
        _ = Close();
    }

    /// <summary>The same with a win that rolls up and is paid later, with something else. A board without a button goes after its time.</summary>
    public IEnumerator<Wait> AskWin(decimal win)
    {
        ShowWin(win);
        yield return Answer();
        yield return Close();
    }

    /// <summary>Rolls a win up; the answer collects it at the server.</summary>
    /// <param name="paid">Runs when the server has paid it.</param>
    public IEnumerator<Wait> Collect(decimal win, Action? paid = null)
    {
        ShowWin(win);
        yield return Answer();
        yield return Wait.For(Collect(paid));
    }

    /// <summary>Collects what the open board shows. It stays until the reply is here, unless the machine's boards go with the press.</summary>
    public IEnumerator<Wait> Collect(Action? paid = null)
    {
        var link = _hub.gameNetworkBase;
        link.SendCollectRequest();
        bool goesNow = (Style.GoesWithPress ?? _boards.GoesWithPress) && Board.Go is not null;
        if (goesNow)
        {
            _ = Close();
        }
        else if (_boards.HoldsFromPress && HoldAfterCut is > 0 and var hold)
        {
            _isCut = false;
            yield return hold;
        }

        yield return link.CollectReply();
        paid?.Invoke();
        yield return goesNow ? Wait.While(() => IsOpen) : Close();
    }

    /// <summary>Rolls a win up and collects it, for a caller that goes on while the board goes.</summary>
    public IEnumerator<Wait> Pay(decimal win)
    {
        ShowWin(win);
        yield return Answer();
        yield return Wait.For(Pay());
    }

    /// <summary>The same with a win that the open board shows, and that was answered.</summary>
    public IEnumerator<Wait> Pay()
    {
        _hub.gameNetworkBase.SendCollectRequest();
        yield return _hub.gameNetworkBase.CollectReply();
        _ = Close();
        yield return Wait.Until(() => _isLeaving);
    }

    public void Show(long? count = null)
    {
        count = Style.HasCount ? count : null;
        _number.ShowCount(count, Style);
        Open(count == 1 && LanguageManager.ContainKey(_caption + "_one") ? _caption + "_one" : _caption, null);
    }

    public void ShowWin(decimal win)
    {
        _number.ShowWin(win, Style);
        Open(_caption, win);
    }

    /// <summary>Until the board is pressed or has answered itself.</summary>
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

    /// <summary>True once for each answer.</summary>
    public bool TakePress()
    {
        bool hadPress = _hasPress;
        _hasPress = false;
        return hadPress;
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

    private void Open(string caption, decimal? win)
    {
        (IsOpen, IsAnswered, _hasPress, _isCut, _isLeaving) = (true, false, false, false, false);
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
            Board.Feast.Begin(_boards.SymbolOf(Style, _number.HasCount), _brought is null ? null : _boards.PictureOf(_brought), _seal, _number.HasCount);
        }

        Opened?.Invoke();
        if (Style.FadesIn > 0)
        {
            Board.Node.Alpha = 0;
            _fade = World.Tweens.Fade(Board.Node, 1, Style.FadesIn).Eased(Ease.Linear);
        }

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
        if (Style.Press is { } press)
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

        IsAnswered = _hasPress = true;
        Board.Go?.Interactable = false;
        _fade?.Complete();
        _number.End(Style);
        Answered?.Invoke();
    }

    private IEnumerator<Wait> Go()
    {
        if (Math.Max(Style.Hold, HoldAfterCut) is > 0 and var hold)
        {
            yield return hold;
        }

        if ((Style.SoundFades ?? _boards.SoundFades) is { } fades)
        {
            Style.Sound?.FadeAway(fades);
        }

        _jackpot.Hush(Style);
        _boards.Close(Board, Style.ClosesFor ?? _boards.ClosesFor, Style.Rises);
        _isLeaving = true;
        Closing?.Invoke();
        yield return Wait.While(() => Board.Node.Active);
        _jackpot.StartBarAnew();
        IsOpen = false;
    }
}
