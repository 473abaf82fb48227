using System.Numerics;
using static Kavora.Games.G006.G006_GameManager;

namespace Kavora.Games.G006;

/// <summary>The board of the respin. It grows row by row, and shrinks as a whole so that it stays on the screen.</summary>
internal sealed class G006_RespinUiMgr
{
    public const int MostRows = 10;

    /// <summary>How far the stones stand over the frame.</summary>
    private const float Overhang = 16;

    /// <summary>What lies on the cells, by cell number: the column times ten plus the row.</summary>
    public readonly List<G006_RespinWinSymCtrl> listRespinWinSymCtrl = [];

    private readonly House _house;
    private readonly ReelForm _form;
    private readonly Node _board;

    /// <summary>The board without its frame.</summary>
    private readonly Node _inside;

    /// <summary>The rune stones on the frame, in the wide form.</summary>
    private readonly Node _stones;

    /// <summary>What holds the frame: at its sides in the wide form, at its upper edge in the upright one.</summary>
    private readonly Node _claw;
    private readonly Node _hands;
    private readonly Node _handsAbove;
    private readonly OneShot _bolt;
    private readonly OneShot _blast;

    /// <summary>The runes that run down the board when it spins, one effect for each height that it can have.</summary>
    private readonly OneShot[] _spinLights;
    private float _rows = Rows;

    public G006_RespinUiMgr(Node on, SlotStage stage, G006_SpriteStore store)
    {
        _form = stage.View.Wide;
        _board = on.Box("board", 0, 0, 1, 1);
        _house = stage.HouseOf(SlotStage.Respin);
        _stones = _house.Piece("lights")!;
        (_claw, _hands, _handsAbove) = (_house.Piece("claw")!, _house.Piece("hands")!, _house.Piece("hands-up")!);
        AddStrips(stage.Theme);
        var first = Inside(1, 0);
        _ = new EmptyCells(
            _board.Box("empty", first.X, first.Y, _form.Reels.W - first.X + _form.Border, Rows * _form.CellHeight),
            stage.Theme,
            Columns - 1,
            Rows,
            (column, row) => _form.Cell(column, row),
            (column, row) => !this[column + 1, row].IsEmpty)
        {
            Carving = stage.Screen.World.Art[stage.Theme.Own("carving")],
        };
        Cells = AddCells(stage.View);
        var frame = _board.Picture(stage.Theme.Piece("slot-kit/reel-frame"), 0, 0).Node.Fill();
        Lights = new FrameLights(new Node(frame, "lights").Fill(), stage.Theme.Colour("accentLight", 0xFF9BCB));
        var (symbols, dust) = (new Node(_board, "symbols").Fill(), new Node(_board, "dust").Fill());
        for (int cell = 0; cell < Columns * MostRows; cell++)
        {
            var place = Inside(cell / MostRows, cell % MostRows);
            var (x, y) = (place.X + place.Width / 2, place.Y + place.Height / 2);
            listRespinWinSymCtrl.Add(new G006_RespinWinSymCtrl(symbols.Box("cell", x, y, 0, 0), store, MostRows - cell % MostRows)
            {
                goHalvexStopEft = RespinEffects.Dust(dust.Box("cell", x, y, 0, 0), store.Theme),
            });
        }

        var top = _board.Box("top", _form.Frame.Width / 2, 0, 0, 0);
        _spinLights = [.. Enumerable.Range(Rows, MostRows - Rows + 1).Select(rows =>
            RespinEffects.Runes(top, store.Theme, _form.Reels.W, rows * _form.CellHeight, FormattableString.Invariant($"G006_FT1_UI{rows}")))];
        _bolt = RespinEffects.Bolt(_board);
        _blast = OneShotKit.Flash(_board, 0, 0, 520);
        _inside = new Node(_board, "inside") { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeDelta = new Vector2(-2 * _form.Border) };
        _board.OnForm(_ => Lay(_rows));
    }

    /// <summary>The cells that turn: six rows of all columns but the first.</summary>
    public CellsView Cells { get; }

    public FrameLights Lights { get; }

    public G006_RespinWinSymCtrl this[int column, int row] => listRespinWinSymCtrl[column * MostRows + row];

    public void Init()
    {
        listRespinWinSymCtrl.ForEach(cell => cell.Init());
        Lay(Rows);
    }

    public void ShowSpin(int rows) => _spinLights[rows - Rows].Play();

    public void Strike(G006_RespinWinSymCtrl cell) => PlayOn(cell, _bolt);

    public void Blast(G006_RespinWinSymCtrl cell) => PlayOn(cell, _blast);

    public Tween Grow(int rows, float seconds) => _board.World.Tweens.To(() => _rows, Lay, rows, seconds, _board).Eased(Ease.InOut);

    public void Lay(float rows)
    {
        _rows = rows;

        // The gate home shuts over the rows that were won as well.
        _house.TallReels = rows > Rows ? _inside : null;
        bool upright = _board.World.Screen.Upright;
        var (middle, foot, room) = upright ? (360, 966, 515) : (640, 598, 538);
        var size = new Vector2(_form.Frame.Width, rows * _form.CellHeight + 2 * _form.Border);
        float scale = Math.Min(1, room / size.Y);
        var (width, height) = (size.X * scale, size.Y * scale);
        _board.Put(new Place(middle - width / 2, foot - height, size.X, size.Y, scale));
        if (upright)
        {
            // They are drawn where the board ends at its highest, below the tower's head.
            _handsAbove.Shift = new Vector2(0, height - room);
        }
        else
        {
            float narrower = (size.X - width) / 2;
            (_claw.Shift, _hands.Shift) = (new Vector2(narrower, 0), new Vector2(-narrower, 0));
            _stones.Put(new Place(middle - width / 2 - Overhang, foot - height - Overhang, width + 2 * Overhang, height + 2 * Overhang));
        }
    }

    private static void PlayOn(G006_RespinWinSymCtrl cell, OneShot effect)
    {
        effect.Node.Position = cell.Node.Position;
        effect.Play();
    }

    private Place Inside(int column, int row)
    {
        var cell = _form.Cell(column, row);
        return cell with { X = cell.X + _form.Border, Y = cell.Y + _form.Border };
    }

    private void AddStrips(SlotTheme theme)
    {
        for (int column = 0; column < Columns; column++)
        {
            float x = Inside(column, 0).X;
            Stretch(theme.Piece(column == 0 ? "slot-kit/reel-strip-jackpot" : "slot-kit/reel-strip"), x, _form.CellWidth);
            Stretch("slot-kit/reel-divider", x - _form.Gap, _form.Gap);
        }

        void Stretch(string picture, float x, float width) => _ = new Image(
            new Node(_board, "strip")
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.UnitY,
                SizeDelta = new(width, -2 * _form.Border),
                Position = new(x + width / 2, 0),
            },
            theme.World.Art[picture]);
    }

    private CellsView AddCells(ReelsView view)
    {
        Node[][] cells = [.. Enumerable.Range(1, Columns - 1).Select(column =>
            Enumerable.Range(0, Rows).Select(row => new Node(_board, "turning").Put(Inside(column, row))).ToArray())];
        FaceView[][][] faces = [.. cells.Select(column => column.Select(cell => CellKit.Faces(cell, view.Symbols, view.FaceHeight)).ToArray())];
        return new CellsView(_board, cells, faces, view.Symbols, view.FaceHeight);
    }
}
