/*
 * Draws a bingo card and mirrors on the reels the cells that would complete a line. The
 * constructor creates the cells and frames once, and later calls switch, move or redraw them. Show
 * clears the card by way of Init, then sets the coins and focus frames from a server card.
 * ShowReadyFrame stretches a line frame over its cells, and Turn flips the card with a redraw at
 * its thinnest moment. Cells are numbered column by column, as X * Side + Y.
 */
using System.Numerics;
using static Kavora.Games.G039.G039_GameManager;
using Card = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCard;

namespace Kavora.Games.G039;

/// <summary>The bingo card on the screen with its back, and the frames round it and its lines. Cells that would complete a line are marked on card and reels.</summary>
public sealed class CardView
{
    public const float ReadyTime = .9f;

    private const float Size = 446;
    private const float Step = 82;
    private const float Thick = 92;
    /// <summary>
    /// With five cells a side, (446 - 5 x 82) / 2 = 18 on each edge.
    /// </summary>
    private const float Border = (Size - Side * Step) / 2;
    /// <summary>
    /// The centre for an odd Side: 25 / 2 gives cell 12, in column 2 and row 2. Wheel casts this
    /// cell, so the constructor has to put the wheel there.
    /// </summary>
    private const int Middle = Side * Side / 2;

    private static readonly string[] Biscuits = ["card-cell-pink", "card-cell-lilac", "card-cell-mint"];

    private static readonly ClipSet Ready = new("ready", new Clip("glow", .9f, true, new Track("", Moves.Scale, (0, 1), (.45f, .9f), (.9f, 1))));
    private static readonly ClipSet Lines = new(
        "line",
        new Clip(
            "ready",
            ReadyTime,
            false,
            new Track("", Moves.Scale, (0, 1.3f), (.25f, 1, Ease.OutBack)),
            new Track("", Moves.Alpha, (0, 0), (.15f, 1), (.3f, .4f), (.45f, 1), (.7f, 1), (ReadyTime, 0))),
        new Clip("bingo", .5f, true, new Track("", Moves.Alpha, (0, 1), (.25f, .55f), (.5f, 1))));

    private readonly CardCell[] _cells;
    private readonly Node[][] _focusFrames;
    private readonly Animator[] _lines;
    private readonly Node _front;
    private readonly Node _back;
    private readonly Node _objAllReadyFrame;

    internal CardView(Node screen, SlotTheme theme, ReelsView reels)
    {
        Node = screen.Box("card", 0, 0, Size, Size).Stands(new Place(668, 152, Size, Size), new Place(344, 114, Size, Size, 368 / Size));
        _objAllReadyFrame = new Node(Node, "all-ready").Fill();
        EffectKit.WinBeams(_objAllReadyFrame, Size / 2, Size / 2, 1000, .8f);
        _front = new Node(Node, "front").Fill();
        _ = new Image(_front.Box("ground", 10, 10, Size - 20, Size - 20), screen.World.Art.White) { Color = theme.Colour("enamelDark", 0x8A1C72) };
        _front.Bar(theme.Piece("slot-kit/reel-frame"), 0, 0, Size, Size);
        Lights = new FrameLights(new Node(_front, "lights").Fill(), theme.Colour("accentLight", 0xFF9BCB));
        // The picture changes from one diagonal to the next: cell 7 is column 1, row 2, so (1 + 2)
        // % 3 picks the first biscuit.
        Image[] grounds = [.. Cells.Select(cell => _front.Picture(theme.Own(Biscuits[(cell / Side + cell % Side) % Biscuits.Length]), Left(cell), Top(cell), Step))];
        var onReels = reels.NewLayer("ready-cells");
        _focusFrames = [.. Cells.Select(cell => new[]
        {
            Frame(_front.Box("ready", Left(cell) + Step / 2, Top(cell) + Step / 2, 0, 0), theme.Own("ready-cell"), Step),
            Frame(reels.OnCell(onReels, cell / Side, cell % Side, "ready"), "slot-kit/focus-frame", 98),
        })];
        _cells = [.. Cells.Select(cell => _front.Box("mark", Left(cell) + Step / 2, Top(cell) + Step / 2, 0, 0) is var place && cell == Middle
            ? (CardCell)new G039_BingoWheel(place, grounds[cell], theme)
            : new G039_BingoReelFace(place, grounds[cell], theme))];
        // One for each column and row plus two diagonals, 12 for a Side of 5.
        _lines = [.. Enumerable.Range(0, 2 * Side + 2).Select(_ => new Animator(_front.Bar(theme.Own("line-frame"), 0, 0, Step, Step).Node, Lines))];
        // A ready frame plays once and is hidden here; the bingo clip loops, so its frame stays
        // until Init.
        Array.ForEach(_lines, line => line.Ended += _ => line.Node.Active = false);
        // Made last and as a child of the front, so it covers the cells and turns with them; Lift
        // counts on it to stay on top.
        _back = _front.Picture(theme.Own("card-back"), 2, 2, Size - 4).Node;
        Init();
    }

    public Node Node { get; }

    public FrameLights Lights { get; }

    public G039_BingoWheel Wheel => (G039_BingoWheel)_cells[Middle];

    public IEnumerable<CardCell> All => _cells;

    public IEnumerable<G039_BingoReelFace> Faces => _cells.OfType<G039_BingoReelFace>();

    private static IEnumerable<int> Cells => Enumerable.Range(0, Side * Side);

    /// <summary>
    /// Point (1, 2) is cell 7, which Left and Top put at 18 + 82 = 100 and 18 + 164 = 182.
    /// </summary>
    public CardCell this[Gs.Point cell] => _cells[cell.X * Side + cell.Y];

    public void Init()
    {
        Array.ForEach(_cells, face => face.Init());
        ShowFocusFrames(null);
        foreach (var line in _lines)
        {
            line.Node.Active = false;
            // A full line lifts its cells above the frames, so the frames are brought back over
            // them for the next card.
            Lift(line.Node);
        }

        _back.Active = false;
        ShowAllReadyFrame(false);
    }

    /// <summary>Draws a card at once; one that the server does not know yet is empty.</summary>
    public void Show(Card? card)
    {
        Init();
        // A null card leaves the empty look of Init. The middle cell holds the wheel and no face,
        // so the cast gives null and it is passed over.
        foreach (var cell in card?.TotalCellMap.Values.Where(cell => cell.SymbolID == SYMBOL_ID_C2) ?? [])
        {
            (this[cell.Locate] as G039_BingoReelFace)?.SetResult(cell, isImmediately: true);
        }

        ShowFocusFrames(card);
    }

    public void ShowFocusFrames(Card? card)
    {
        // Marked are places without a symbol that the server calls ready to win; a null card gives
        // an empty set, which hides the frames.
        var ready = card?.TotalCellMap.Values.Where(cell => cell is { SymbolID: < 1, IsReadyToWin: true }).Select(cell => cell.Locate.X * Side + cell.Locate.Y).ToHashSet() ?? [];
        foreach (var (cell, frames) in _focusFrames.Index())
        {
            Array.ForEach(frames, frame => frame.Active = ready.Contains(cell));
        }
    }

    /// <summary>Frames a line; of a full one the frame stays until the card is drawn anew.</summary>
    public void ShowReadyFrame(int line, Gs.Point[] cells, bool isFull)
    {
        // The cells have to come in order, with the two ends first and last. For five in a column
        // the ends are 4 x 82 = 328 apart and the frame is 328 + 92 = 420 long; a diagonal of five
        // gives about 464 + 92 = 556.
        var (from, to) = (this[cells[0]].Node.Position, this[cells[^1]].Node.Position);
        var frame = _lines[line].Node;
        frame.SizeDelta = new Vector2((to - from).Length() + Thick, Thick);
        frame.Angle = float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X));
        frame.Position = (from + to) / 2;
        frame.Active = true;
        _lines[line].Play(isFull ? "bingo" : "ready", 0);
        if (isFull)
        {
            // Its amounts are read while it pays.
            Array.ForEach(cells, cell => Lift(this[cell].Node));
        }
    }

    /// <summary>The whole card shines for its bingo.</summary>
    public void ShowAllReadyFrame(bool isOn) => _objAllReadyFrame.Active = Lights.Fast = isOn;

    /// <summary>Turns the card over about its middle, to the back or to the front, which <paramref name="change"/> draws anew.</summary>
    public IEnumerator<Wait> Turn(bool toBack, float seconds, Action? change = null)
    {
        var tweens = Node.World.Tweens;
        tweens.Stretch(_front, new Vector2(0, 1.06f), seconds / 2).Eased(Ease.In);
        yield return seconds / 2;
        // Called while the front has no width, so the redraw is not seen, and before the back is
        // set, as a redraw through Init hides the back.
        change?.Invoke();
        _back.Active = toBack;
        tweens.Stretch(_front, Vector2.One, seconds / 2).Eased(Ease.OutBack);
        yield return seconds / 2;
    }

    /// <summary>Over the whole front of the card.</summary>
    private void Lift(Node piece) => piece.SiblingIndex = _back.SiblingIndex - 1;

    private static float Left(int cell) => Border + cell / Side * Step;

    private static float Top(int cell) => Border + cell % Side * Step;

    private static Node Frame(Node middle, string picture, float size)
    {
        middle.Bar(picture, -size / 2, -size / 2, size, size).CutScale = .7f;
        _ = new Animator(middle, Ready, "glow");
        middle.Active = false;
        return middle;
    }
}
