using static Kavora.Games.G039.G039_GameManager;

namespace Kavora.Games.G039;

/// <summary>The bingo card on the screen, and the frames that tell on card and reels which cells would complete a line.</summary>
public sealed class CardView
{
    private const float Size = 446;
    private const float Step = 82;
    private const float Border = (Size - Side * Step) / 2;

    private static readonly ClipSet Glowing = new("ready", new Clip("glow", .9f, true, new Track("", Moves.Alpha, (0, 1), (.45f, .35f), (.9f, 1))));

    private readonly G039_BingoReelFace[] m_reelFaceArray;
    private readonly Node[][] _focusFrames;
    private readonly WinLine[] _lines;

    internal CardView(Node screen, SlotTheme theme, ReelsView reels)
    {
        Node = screen.Box("card", 0, 0, Size, Size).Stands(new Place(668, 152, Size, Size), new Place(344, 114, Size, Size, 368 / Size));
        _ = new Image(Node.Box("ground", 10, 10, Size - 20, Size - 20), screen.World.Art.White) { Color = theme.Colour("enamelDark", 0x8A1C72) };
        Node.Bar(theme.Piece("slot-kit/reel-frame"), 0, 0, Size, Size);
        _ = new FrameLights(new Node(Node, "lights").Fill(), theme.Colour("accentLight", 0xFF9BCB));
        Image[] grounds = [.. Cells.Select(cell => Node.Picture(theme.Own("card-cell"), Left(cell), Top(cell), Step))];
        var onReels = reels.NewLayer("ready-cells");
        _focusFrames = [.. Cells.Select(cell => new[]
        {
            Frame(Node.Box("ready", Left(cell) + Step / 2, Top(cell) + Step / 2, 0, 0)),
            Frame(reels.OnCell(onReels, cell / Side, cell % Side, "ready")),
        })];
        _lines = [.. Enumerable.Range(0, 2 * Side + 2).Select(_ => new WinLine(new Node(Node, "line")))];
        m_reelFaceArray = [.. Cells.Select(cell =>
            new G039_BingoReelFace(Node.Box("mark", Left(cell) + Step / 2, Top(cell) + Step / 2, 0, 0), grounds[cell], theme, cell == Side * Side / 2))];
    }

    public Node Node { get; }

    public G039_BingoReelFace Wheel => m_reelFaceArray[Side * Side / 2];

    public IEnumerable<G039_BingoReelFace> Faces => m_reelFaceArray;

    private static IEnumerable<int> Cells => Enumerable.Range(0, Side * Side);

    public G039_BingoReelFace this[Gs.Point cell] => m_reelFaceArray[cell.X * Side + cell.Y];

    /// <summary>Draws a card at once; one that the server does not know yet is empty.</summary>
    public void Show(Gs.CommonProgressScreenBingo.Types.BingoCard? card)
    {
        Array.ForEach(m_reelFaceArray, face => face.Init());
        foreach (var cell in card?.TotalCellMap.Values.Where(cell => cell.SymbolID == SYMBOL_ID_C2) ?? [])
        {
            this[cell.Locate].SetResult(cell);
        }

        ShowFocusFrames(card);
        InitReadyFrame();
    }

    public void ShowFocusFrames(Gs.CommonProgressScreenBingo.Types.BingoCard? card)
    {
        var ready = card?.TotalCellMap.Values.Where(cell => cell is { SymbolID: < 1, IsReadyToWin: true }).Select(cell => cell.Locate.X * Side + cell.Locate.Y).ToHashSet() ?? [];
        foreach (var (cell, frames) in _focusFrames.Index())
        {
            Array.ForEach(frames, frame => frame.Active = ready.Contains(cell));
        }
    }

    public void ShowReadyFrame(int line, IEnumerable<Gs.Point> cells) => _lines[line].Show([.. cells.Select(cell => this[cell].Node)]);

    public void InitReadyFrame() => Array.ForEach(_lines, line => line.Hide());

    private static float Left(int cell) => Border + cell / Side * Step;

    private static float Top(int cell) => Border + cell % Side * Step;

    private static Node Frame(Node middle)
    {
        middle.Bar("slot-kit/focus-frame", -49, -49, 98, 98).CutScale = .7f;
        _ = new Animator(middle, Glowing, "glow");
        middle.Active = false;
        return middle;
    }
}
