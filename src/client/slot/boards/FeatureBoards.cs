namespace Kavora.Client;

/// <summary>The boards that begin and end a machine's features, over a mask that darkens the screen and keeps touches away.</summary>
public sealed class FeatureBoards
{
    private const float MaskTime = .3f;

    private readonly SlotTheme _theme;
    private readonly ISlotGameManager _hub;
    private readonly BoardGroup _boards;
    private readonly Node _behind;
    private GrandShow? _grand;

    public FeatureBoards(Node screen, SlotTheme theme, ISlotGameManager hub)
    {
        (_theme, _hub) = (theme, hub);
        Node = new Node(screen, "boards").Fill();
        Mask = PanelKit.Dim(new Node(Node, "mask"));
        Mask.Node.Alpha = 0;
        Mask.Node.Active = false;
        _behind = new Node(Node, "grand").Fill();
        _boards = new BoardGroup(Node, "feature");
    }

    public Node Node { get; }

    public Image Mask { get; }

    internal GrandShow Grand => _grand ??= new GrandShow(new Node(_behind, "show"));

    /// <param name="name">What its object is called.</param>
    public AskingBoard Add(string name, BoardStyle style)
    {
        var board = Add(name, style.Figure, style.Title, style.Caption, style.Button);
        board.Frame.Wear(style.Dress);
        if (style.Picture is { } picture)
        {
            _ = new FittedImage(board.Node.Box("guest", 290, 142, 260, 200), Node.World.Art[_theme.Own(picture)]);
        }

        return new AskingBoard(this, board, _hub, style);
    }

    /// <param name="name">What its switch is called.</param>
    /// <param name="figure">A picture of the machine's own.</param>
    /// <param name="title">Key of the title, as are caption and button. Without a button the board closes by itself.</param>
    public FeatureBoard Add(string name, string figure, string title, string caption, string? button, float size = 170) => _boards.Add(
        name,
        FeatureKit.Board(_boards.Node, _theme, figure, button is not null).Says(title, caption, button ?? ""));

    public void Open(FeatureBoard board) => Set(board, true);

    public void Close(FeatureBoard board) => Set(board, false);

    internal void Set(FeatureBoard board, bool isOpen)
    {
        _boards.Set(board.Node.Name, isOpen);
        if (board.Go is { } go)
        {
            go.Interactable = isOpen;
        }

        var mask = Mask.Node;
        var tweens = mask.World.Tweens;
        tweens.Kill(mask);
        mask.Active = true;
        tweens.Fade(mask, isOpen ? 1 : 0, MaskTime).OnComplete(() => mask.Active = isOpen);
    }
}
