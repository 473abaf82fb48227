using System.Numerics;

namespace Kavora.Games.G026;

/// <summary>
/// Shows so many rows of the reels, from their foot up, and makes all of it smaller the taller it gets. The first reel does not grow:
/// what lies above it is covered by a piece of sky.
/// </summary>
public sealed class G026_ReelFrame : Component
{
    public const float RowHeight = 138;

    private const int PlainRows = 3;
    private const float Border = 16;

    /// <summary>From this height on the frame needs the place of the jackpots in the wide form.</summary>
    private const float TallRows = 4.2f;

    private readonly ReelsView _view;
    private readonly Node _mask;
    private readonly Node _frame;
    private readonly Node _sky;
    private (float Rows, int Closed, bool Upright) _laid;

    public G026_ReelFrame(ReelsView view, SlotTheme theme)
        : base(new Node(view.Node.Parent!, "growing-reels") { SiblingIndex = view.Node.SiblingIndex })
    {
        _view = view;
        _mask = new Node(Node, "mask");
        _ = new RectMask(_mask);
        view.Node.MoveTo(_mask);
        _sky = new Node(Node, "sky");
        _ = new GradientBox(_sky, Color.Hex(0x2F6FE0), Color.Hex(0xBDE6FF));
        _sky.Picture(theme.Piece("slot-kit/reel-frame"), 0, 0).Node.Fill().SizeDelta = new Vector2(0, Border);
        _ = new FittedImage(new Node(_sky, "wind").Fill(), World.Art[theme.Own("gust")]);
        _frame = view.Lights.Node.Parent!;
        _frame.MoveTo(Node);
        Front = new Node(Node, "front");
    }

    /// <summary>Stands in the middle of the reels' foot, over the frame, and is scaled with them.</summary>
    public Node Front { get; }

    /// <summary>What gives way as soon as the reels grow, and what only tall ones need the place of.</summary>
    public Node? Lamps { get; set; }

    public Node? Jackpots { get; set; }

    /// <summary>The rows of the first reel, and of all until they grow.</summary>
    public int ClosedRows { get; set; } = PlainRows;

    public float Rows { get; private set; } = PlainRows;

    /// <summary>The middle of the first reel, counted from that of all.</summary>
    public float FirstReelX => (_view.Wide.CellWidth - Width) / 2;

    private float Width => _view.Wide.Reels.W;

    public void MoveTo(int rows, float seconds)
    {
        World.Tweens.Kill(this);
        if (seconds > 0)
        {
            World.Tweens.To(() => Rows, value => Rows = value, rows, seconds, this).Eased(Ease.InOut);
        }
        else
        {
            Rows = rows;
        }
    }

    protected override void OnLate()
    {
        var now = (Rows, ClosedRows, World.Screen.Upright);
        if (now != _laid)
        {
            _laid = now;
            Lay(now.Upright);
        }
    }

    private void Lay(bool isUpright)
    {
        var form = _view.Wide;
        float height = Rows * RowHeight;
        float room = isUpright ? 700 : Math.Min(540, 446 + (Rows - PlainRows) * 38);
        float scale = Math.Min(isUpright ? 712 / form.Frame.Width : 1, room / (height + 2 * Border));
        Node.At(isUpright ? 360 : 640, (isUpright ? 970 : 598) - Border * scale, 0, 0);
        Node.Scale = new Vector2(scale);
        _mask.At(-Width / 2, -height, Width, height);
        _view.Node.At(-form.Reels.X, height - form.Reels.H - form.Reels.Y, 1280, 720);
        _frame.At(-Width / 2 - Border, -height - Border, Width + 2 * Border, height + 2 * Border);
        _sky.Active = Rows > ClosedRows;
        _sky.At(-Width / 2 - Border, -height - Border / 2, form.CellWidth + 1.5f * Border, Math.Max(Border, (Rows - ClosedRows) * RowHeight + Border / 2));
        foreach (var (reel, focus) in _view.FocusFrames.Index())
        {
            focus.At(form.Reels.X + form.Cell(reel, 0).X - 6, form.Reels.Y + form.Reels.H - height - 6, form.CellWidth + 12, height + 12);
        }

        Lamps?.Visible = Rows <= PlainRows;
        Jackpots?.Visible = isUpright || Rows < TallRows;
    }
}
