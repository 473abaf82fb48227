namespace Kavora.Client;

/// <summary>The boards that begin and end a machine's features, over a mask that darkens the screen and keeps touches away.</summary>
public sealed class FeatureBoards
{
    public const float OpenTime = .35f;

    private const float CloseTime = .3f;

    private static readonly ClipSet Motion = new(
        "board",
        new Clip("open", OpenTime, false, new Track("", Moves.Scale, (0, 0), (.2f, 1.1f), (OpenTime, 1))),
        new Clip("close", CloseTime, false, new Track("", Moves.Scale, (0, 1), (.1f, 1.06f), (CloseTime, 0))));

    private readonly SlotTheme _theme;
    private readonly FeatureHub _hub;
    private readonly Node _mask;
    private readonly HashSet<FeatureBoard> _open = [];

    /// <param name="hub">Reaches the boards from now on.</param>
    public FeatureBoards(Node screen, SlotTheme theme, FeatureHub hub)
    {
        (_theme, _hub, hub.Boards) = (theme, hub, this);
        Node = new Node(screen, "boards") { Window = WindowFit.Form }.Fill();
        _mask = PanelKit.Dim(new Node(Node, "mask"), 1).Node;
        (_mask.Alpha, _mask.Active) = (0, false);
    }

    public Node Node { get; }

    /// <summary>A board or its mask is on the screen.</summary>
    public bool IsShown => _mask.Active;

    /// <summary>How dark the screen is behind the boards, up to 1.</summary>
    public float Darkness { get; init; } = .5f;

    /// <summary>Seconds in which the screen darkens behind a board, and gets light again.</summary>
    public float DarkensIn { get; init; } = .3f;

    /// <summary>Seconds in which a board goes.</summary>
    public float ClosesFor { get; init; } = CloseTime;

    /// <summary>A board with a win that is collected goes with the press; otherwise it stays until the reply is here.</summary>
    public bool GoesWithPress { get; init; }

    /// <summary>How long a board stays when a press has cut the roll of its win short.</summary>
    public BoardHold HoldAfterCut { get; init; }

    /// <summary>Seconds in which a board's tune dies away when the board goes; 0 cuts it. As a rule it plays out.</summary>
    public float? SoundFades { get; init; }

    /// <summary>Adds a board; most need no more than one of the ready styles and a sound.</summary>
    /// <example>
    /// <code>
    /// var total = boards.Add("free-total", BoardStyle.FreeTotal("pig") with { LockedFor = 2.2f }, Sound.LSE_Pelloran_FeatureFinish);
    /// yield return Wait.For(total.Collect(win));                  // roll, press, request, reply, hold, close
    /// yield return Wait.For(jackpot.Dress("MAJOR").Collect(win)); // its colours and its voice; its bar stands on the prize
    /// </code>
    /// </example>
    /// <param name="name">What its object is called.</param>
    /// <param name="sound">An entry of the machine's sounds, which begins as the board opens; without one it is that of the style.</param>
    public AskingBoard Add(string name, BoardStyle style, Enum? sound = null)
    {
        style = sound is null ? style : style with { Sound = _hub.Sounds.Named(sound.ToString()) };
        var board = FeatureKit.Board(Node, _theme, style.Figure, style.Button is not null).Says(style.Title, "", style.Button ?? "");
        (board.Node.Name, board.Node.Active) = (name, false);
        new Animator(board.Node, Motion).Ended += _ => board.Node.Active = _open.Contains(board);
        return new AskingBoard(this, board, _hub, style);
    }

    /// <summary>The screen is light again while a board still stands; touches are kept away as before.</summary>
    public void Lighten()
    {
        Node.World.Tweens.Kill(_mask);
        Node.World.Tweens.Fade(_mask, 0, DarkensIn);
    }

    /// <summary>The figure beside a board. A wild that only stands by comes without the ribbon that bears its word.</summary>
    internal Picture FigureOf(BoardStyle style) => _theme.Guest(style.Figure);

    internal Picture PictureOf(string name) => name.Contains('/') ? Node.World.Art[name] : _theme.Guest(name);

    /// <summary>The symbol on a board: that of its style, or else the machine's emblem.</summary>
    internal Picture SymbolOf(BoardStyle style) => style.Symbol is { } name ? PictureOf(name) : _theme.Emblem;

    internal void Open(FeatureBoard board) => Set(board, "open", 1);

    internal void Close(FeatureBoard board, float seconds) => Set(board, "close", CloseTime / seconds);

    private void Set(FeatureBoard board, string motion, float speed)
    {
        _ = motion == "open" ? _open.Add(board) : _open.Remove(board);
        Mascot.MakeRoom(_hub.Stage.Screen, _open.Count > 0);
        board.Node.Active = true;
        var animator = board.Node.Get<Animator>()!;
        animator.Speed = speed;
        animator.Play(motion, 0);

        var tweens = Node.World.Tweens;
        tweens.Kill(_mask);
        _mask.Active = true;
        tweens.Fade(_mask, _open.Count > 0 ? Darkness : 0, DarkensIn).OnComplete(() => _mask.Active = _open.Count > 0);
    }
}
