/*
 * Frames the last open cell of the respin and, for the tease, lays a masked strip of three faces
 * over it. ShowFocusFrame moves the frame to the cell with the strip hidden, ShowTantalizeReel
 * then fills the strip and plays it, and the next call to show or hide the frame puts the strip
 * away. The result is settled before the strip starts; chance picks the direction and the faces
 * beside it.
 */
using System.Numerics;

namespace Kavora.Games.G035;

/// <summary>The last open cell: a frame round it, and in the last round a strip that creeps to its result.</summary>
public sealed class G035_TantalizeReelManager
{
    private const float Size = 134;
    /// <summary>
    /// Both the length of the clips and the wait that is returned, so the result is told just when
    /// the strip stands still.
    /// </summary>
    private const float TeaseTime = 2.4f;

    /// <summary>
    /// The clips are named after the directions, and Play looks them up by the same text.
    /// </summary>
    private static readonly ClipSet Clips = new("tease", Creep(WheelMgr.Direction.Upward, -Size), Creep(WheelMgr.Direction.Downward, Size));

    private readonly CoinLabels _labels;
    private readonly Node _focus;
    private readonly Node _frame;
    private readonly Node _window;
    private readonly Animator _animTantalizeReel;
    private readonly FaceView[] _faces;

    public G035_TantalizeReelManager(PurseBoard board, SymbolSet symbols, SlotTheme theme, CoinLabels labels)
    {
        _labels = labels;
        _focus = new Node(board.Node, "last-cell") { Active = false };
        _window = _focus.Box("window", -Size / 2, -Size / 2, Size, Size);
        _ = new Image(_window, theme.World.Art[theme.Piece("slot-kit/reel-strip")]);
        _ = new RectMask(_window);
        _animTantalizeReel = new Animator(new Node(_window, "strip"), Clips);
        // The faces stand at 134, 0 and -134, so face 1 fills the window when the strip rests at
        // 0.
        _faces = [.. Enumerable.Range(0, 3).Select(face =>
            new FaceView(new Node(_animTantalizeReel.Node, "face") { Position = new Vector2(0, (1 - face) * Size), Scale = new Vector2(World.PixelsPerUnit) }, symbols))];
        _frame = _focus.Picture("slot-kit/win-frame", -Size / 2 - 12, -Size / 2 - 12, Size + 24, Size + 24).Node;
    }

    public void ShowFocusFrame(GridCoin cell)
    {
        // Position and scale are set after the move, so that the frame sits in the middle of its
        // new cell at full size.
        _focus.MoveTo(cell.Node);
        (_focus.Position, _focus.Scale) = (Vector2.Zero, Vector2.One);
        (_focus.Active, _window.Active) = (true, false);
        _frame.Pulse(1.06f, .6f);
    }

    public void HideFocusFrame()
    {
        _frame.Calm();
        _focus.Active = false;
    }

    /// <summary>What has landed creeps back into its cell. A miss brings a purse along, which passes by.</summary>
    public Wait ShowTantalizeReel(Text_ReelFace landed)
    {
        var random = _focus.World.Random;
        var direction = random.Range(0, 2) == 0 ? WheelMgr.Direction.Downward : WheelMgr.Direction.Upward;
        bool isPrize = _labels.IsCoin(landed.m_iReelFaceSymbol);
        // The face that fills the window at the start. Going upward the strip begins at -134,
        // which brings face 0 from 134 to 0; going downward it begins at 134 and brings in face 2.
        int leaving = direction == WheelMgr.Direction.Upward ? 0 : 2;
        foreach (var (place, face) in _faces.Index())
        {
            // The middle face is what has landed. On a miss the leaving face is a purse; the rest
            // are decorations, so a prize is not announced by a second purse.
            int symbol = place == 1 ? landed.m_iReelFaceSymbol
                : !isPrize && place == leaving ? G035_GameManager.PurseIds[random.Range(0, G035_GameManager.PurseIds.Length)]
                : random.Range(G035_GameManager.Decorations.Start.Value, G035_GameManager.Decorations.End.Value);
            // The middle takes the text that the cell already bears, so the amount in the strip
            // matches the board.
            face.Show(symbol, place == 1 ? landed.m_txtShowString!.Text : _labels.TextOf(symbol, ""));
            face.Symbol.Color = _labels.IsCoin(symbol) ? Color.White : CellsView.Pale;
        }

        _window.Active = true;
        _animTantalizeReel.Play(direction.ToString(), 0);
        return TeaseTime;
    }

    /// <summary>
    /// Going upward, the strip moves from -134 to about -60 in the first second, slips back to
    /// about -74 by 1.8 seconds and then springs to 0. The slip keeps the outcome open until late.
    /// </summary>
    private static Clip Creep(WheelMgr.Direction direction, float from) => new(
        direction.ToString(), TeaseTime, false,
        new Track("", Moves.Y, (0, from), (1, from * .45f, Ease.Out), (1.8f, from * .55f), (TeaseTime, 0, Ease.OutBack)));
}
