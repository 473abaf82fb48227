namespace Kavora.Client;

/// <summary>Two small boards to choose from, and the host between them. Upright they stand one above the other, with the host beside them.</summary>
public sealed class ChoiceOfTwo
{
    private const float Width = 428;
    private const float Height = 280;

    private static readonly ClipSet Motion = new("choice", new Clip(
        "open",
        .45f,
        false,
        new Track("dim", Moves.Alpha, (0, 0), (.25f, 1)),
        new Track("light", Moves.Alpha, (0, 0), (.35f, 1)),
        new Track("heading", Moves.Scale, (0, 0), (.35f, 1, Ease.OutBack)),
        new Track("host", Moves.Scale, (.2f, 0), (.45f, 1, Ease.OutBack))));

    private readonly SlotTheme _theme;

    /// <param name="screen">The whole screen.</param>
    /// <param name="theme">The machine's.</param>
    /// <param name="heading">A key.</param>
    /// <param name="host">A picture of the machine's own.</param>
    public ChoiceOfTwo(Node screen, SlotTheme theme, string heading, string host)
    {
        (Node, _theme) = (screen, theme);
        PanelKit.Dim(screen, .84f);
        NoticeBoard.Shine(screen.Box("light", 0, 0, 0, 0).Stands(new Place(210, 300, 860, 300), new Place(0, 420, 720, 440)));
        Heading = PanelKit.Ribbon(screen, "", 0, 0, 640).Says(heading).Node.Parent!.Stands(new Place(320, 4, 640, 120), new Place(40, 56, 640, 120));
        Heading.Name = "heading";
        Heading.Get<Image>()!.Picture = screen.World.Art[theme.Piece("slot-kit/ribbon")];
        Host = screen.Box("host", 0, 0, 0, 0).Stands(new Place(532, 330, 216, 280), new Place(498, 520, 210, 280));
        FeatureKit.Guest(Host, theme.Guest(host));
        _ = new Animator(screen, Motion, "open");
    }

    /// <summary>The whole of it.</summary>
    public Node Node { get; }

    public Node Heading { get; }

    public Node Host { get; }

    /// <summary>Adds a board. Its place stays where it is, however the board moves.</summary>
    /// <param name="isFirst">Left, or above the other.</param>
    /// <param name="symbol">A picture of the machine's own.</param>
    /// <param name="title">A key, or none.</param>
    /// <param name="behind">Adds what lies behind the board.</param>
    public NoticeBoard Add(bool isFirst, string name, string symbol, string? title, Action<Node>? behind = null)
    {
        int place = isFirst ? 0 : 1;
        var card = Node.Box(name, 0, 0, Width, Height)
            .Stands(new Place(104 + place * 644, 316, Width, Height), new Place(62, 366 + place * 510, Width, Height, .98f))
            .Box("card", 0, 0, Width, Height);
        behind?.Invoke(card);
        var board = new NoticeBoard(card, _theme, _theme.Guest(symbol), title, shines: false);
        if (board.Ribbon is { } ribbon)
        {
            ribbon.Scale = new(.76f);
            board.Seat(0, 330, 156, 42);
        }

        return board;
    }
}
