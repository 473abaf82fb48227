using System.Numerics;

namespace Kavora.Client;

/// <summary>Two small boards to choose from, and the host between them. Upright they stand one above the other, with the host beside them.</summary>
public sealed class ChoiceOfTwo
{
    private const float Width = 428;
    private const float Height = 280;
    private const float TakeTime = .4f;
    private const float FallTime = .5f;
    private const float Falls = 420;
    private const float FallsBy = 16;

    /// <summary>How large the chosen board becomes.</summary>
    private const float Taken = 1.1f;

    private static readonly ClipSet Motion = new("choice", new Clip(
        "open",
        .45f,
        false,
        new Track("dim", Moves.Alpha, (0, 0), (.25f, 1)),
        new Track("light", Moves.Alpha, (0, 0), (.35f, 1)),
        new Track("heading", Moves.Scale, (0, 0), (.35f, 1, Ease.OutBack)),
        new Track("host", Moves.Scale, (.2f, 0), (.45f, 1, Ease.OutBack))));

    private readonly SlotTheme _theme;

    /// <summary>The objects that carry the boards, which move by themselves.</summary>
    private readonly List<Node> _seats = [];
    private Node? _taken;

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
        screen.OnForm(_ => StandTaken());
    }

    /// <summary>The object that holds the whole choice.</summary>
    public Node Node { get; }

    public Node Heading { get; }

    public Node Host { get; }

    /// <param name="isFirst">Left, or above the other.</param>
    /// <param name="symbol">A picture of the machine's own.</param>
    /// <param name="title">A key, or none.</param>
    /// <param name="behind">Adds what lies behind the board.</param>
    public NoticeBoard Add(bool isFirst, string name, string symbol, string? title, Action<Node>? behind = null)
    {
        int place = isFirst ? 0 : 1;
        var seat = Node.Box(name, 0, 0, Width, Height)
            .Stands(new Place(104 + place * 644, 316, Width, Height), new Place(62, 366 + place * 510, Width, Height, .98f));
        _seats.Add(seat);
        var card = seat.Box("card", 0, 0, Width, Height);
        behind?.Invoke(card);
        var board = new NoticeBoard(card, _theme, _theme.Guest(symbol), title, shines: false);
        if (board.Ribbon is { } ribbon)
        {
            ribbon.Scale = new(.76f);
            board.Seat(0, 330, 156, 42);
        }

        return board;
    }

    /// <summary>Puts both boards up for a choice.</summary>
    public void Offer()
    {
        _taken = null;
        foreach (var piece in (Node[])[Heading, Host, .. _seats])
        {
            Node.World.Tweens.Kill(piece);
            (piece.Shift, piece.Stretch, piece.Angle, piece.Alpha) = (Vector2.Zero, Vector2.One, 0, 1);
        }
    }

    /// <summary>Brings the chosen board to the middle, where the host makes room for it; the other one falls away.</summary>
    public void Take(NoticeBoard chosen)
    {
        _taken = chosen.Node.Parent!;
        var (tweens, way, other) = (Node.World.Tweens, WayToMiddle(_taken), OtherThan(_taken));
        tweens.Fade(Heading, 0, TakeTime / 2);
        tweens.Shift(_taken, way, TakeTime).Eased(Ease.OutBack);
        tweens.Stretch(_taken, new Vector2(Taken), TakeTime).Eased(Ease.OutBack);
        tweens.Shift(Host, new Vector2(way.X, 0), TakeTime).Eased(Ease.Out);
        tweens.Shift(other, new Vector2(0, -Falls), FallTime).Eased(Ease.In);
        tweens.Rotate(other, way.X < 0 ? FallsBy : -FallsBy, FallTime).Eased(Ease.In);
        tweens.Fade(other, 0, FallTime).Eased(Ease.In);
    }

    private Node OtherThan(Node seat) => _seats.Find(one => !ReferenceEquals(one, seat))!;

    private Vector2 WayToMiddle(Node seat) => (OtherThan(seat).Position - seat.Position) / 2;

    /// <summary>Puts the chosen board into its place again, since the screen has turned while the player waits for what he has chosen.</summary>
    private void StandTaken()
    {
        if (_taken is not null)
        {
            Node.World.Tweens.Kill(_taken);
            Node.World.Tweens.Kill(Host);
            (_taken.Shift, _taken.Stretch) = (WayToMiddle(_taken), new Vector2(Taken));
            Host.Shift = new Vector2(_taken.Shift.X, 0);
        }
    }
}
