using System.Numerics;

namespace Kavora.Games.G026;

/// <summary>
/// Shows so many rows of the reels, from their foot up. Tall reels take the height of the screen: rows become lower, but the reels stay as
/// wide as there is room, and what stands round them gives way.
/// </summary>
public sealed class G026_ReelFrame : Component
{
    public const float RowHeight = 138;

    private const int PlainRows = 3;
    private const float Border = 16;

    /// <summary>Tall reels leave room for the jackpots at their left.</summary>
    private const float Aside = 48;
    private const float Narrower = .888f;

    private readonly ReelsView _view;
    private readonly CellFigures _figures;
    private readonly Node _strips;
    private readonly Node _mask;
    private readonly Node _frame;
    private readonly List<Action<float, bool>> _neighbours = [];
    private (float Rows, bool Upright) _laid;
    private float _tall;

    /// <param name="figures">Symbols that move in their cells.</param>
    public G026_ReelFrame(ReelsView view, CellFigures figures)
        : base(new Node(view.Node.Parent!, "growing-reels") { SiblingIndex = view.Node.SiblingIndex })
    {
        (_view, _figures) = (view, figures);
        _strips = view.Reels[0].Parent!;
        _mask = new Node(Node, "mask");
        _ = new RectMask(_mask);
        view.Node.MoveTo(_mask);
        var strips = view.Wide.Reels;
        var dark = new Node(view.Node, "dark") { SiblingIndex = view.Node.Child("window")!.SiblingIndex }.At(strips.X, strips.Y, strips.W, strips.H);
        Dark = new Image(dark, World.Art.White) { Color = PanelKit.Dark.Fade(0) };
        _frame = view.Lights.Node.Parent!;
        _frame.MoveTo(Node);
        FirstReel = new Node(Node, "first-reel");

        // With each new form all that stands round the reels goes to its own place first.
        Node.OnForm(_ => _laid = default);
    }

    /// <summary>The shade between the reels and their symbols.</summary>
    public Image Dark { get; }

    /// <summary>The piece that covers the first reel, whatever its height.</summary>
    public Node FirstReel { get; }

    public float Rows { get; private set; } = PlainRows;

    /// <summary>How high one row is now, in the pixels of the widest form.</summary>
    public float RowNow { get; private set; } = RowHeight;

    private float Width => _view.Wide.Reels.W;

    /// <summary>Something beside the reels has another place next to tall ones.</summary>
    internal void GivesWay(Node node, (Place Wide, Place Upright) rest, (Place Wide, Place Upright) tall) =>
        GivesWay((part, isUpright) => node.Put(isUpright ? Between(rest.Upright, tall.Upright, part) : Between(rest.Wide, tall.Wide, part)));

    /// <param name="arrange">Is told how far the reels are on their way to the tall form, from 0 to 1, and whether the screen is upright.</param>
    public void GivesWay(Action<float, bool> arrange) => _neighbours.Add(arrange);

    /// <summary>What squarer windows show below the wide reels stays as wide as they are.</summary>
    public void Carries(Node skirt) => GivesWay((tall, _) =>
        (skirt.Shift, skirt.Stretch) = (new Vector2(Aside * tall / World.Screen.Cover, 0), new Vector2(float.Lerp(1, Narrower, tall), 1)));

    public void MoveTo(int rows, float seconds, Action? done = null)
    {
        float tall = rows > PlainRows ? 1 : 0;
        World.Tweens.Kill(this);
        if (seconds > 0)
        {
            World.Tweens.To(() => _tall, value => _tall = value, tall, seconds, this).Eased(Ease.Linear);
            World.Tweens.To(() => Rows, value => Rows = value, rows, seconds, this).Eased(Ease.Linear).OnComplete(() => done?.Invoke());
            return;
        }

        // Its neighbours may have changed with the place.
        (Rows, _tall, _laid) = (rows, tall, default);
        done?.Invoke();
    }

    protected override void OnLate()
    {
        var now = (Rows, World.Screen.Upright);
        if (now != _laid)
        {
            _laid = now;
            Lay(now.Upright);
        }
    }

    private static Place Between(Place one, Place other, float part) => new(
        float.Lerp(one.X, other.X, part),
        float.Lerp(one.Y, other.Y, part),
        float.Lerp(one.Width, other.Width, part),
        float.Lerp(one.Height, other.Height, part),
        float.Lerp(one.Scale, other.Scale, part));

    private void Lay(bool isUpright)
    {
        float scale = isUpright ? 712 / _view.Wide.Frame.Width : float.Lerp(1, Narrower, _tall);
        float height = Math.Min(Rows * RowHeight, float.Lerp(PlainRows * RowHeight, isUpright ? 695 : 567, _tall));
        RowNow = height / Rows;
        Node.At(isUpright ? 360 : 640 + Aside * _tall, (isUpright ? 970 : 598) - Border * scale, 0, 0);
        Node.Scale = new Vector2(scale);
        var strips = _view.Wide.Reels;
        _mask.At(-Width / 2, -height, Width, height);
        _view.Node.At(-strips.X, height - strips.H - strips.Y, 1280, 720);
        _frame.At(-Width / 2 - Border, -height - Border, Width + 2 * Border, height + 2 * Border);
        FirstReel.At(-Width / 2, -height, _view.Wide.CellWidth, height);
        Squeeze(height);
        _neighbours.ForEach(arrange => arrange(_tall, isUpright));
    }

    /// <summary>Rows become lower; the symbols keep their proportions.</summary>
    private void Squeeze(float height)
    {
        const int Most = G026_ReelFaceTransfrom.MostRows;
        float part = RowNow / RowHeight;
        var form = _view.Wide;
        _strips.Scale = new Vector2(1, part) * World.PixelsPerUnit;
        _strips.Position = new Vector2(0, (part - 1) * form.Reels.H / 2);
        for (int reel = 0; reel < _view.Reels.Length; reel++)
        {
            foreach (var face in _view.Faces[reel])
            {
                face.Content.Scale = new Vector2(part, 1);
            }

            float left = form.Cell(reel, 0).X;
            _view.FocusFrames[reel].At(form.Reels.X + left - 6, form.Reels.Y + form.Reels.H - height - 6, form.CellWidth + 12, height + 12);
            for (int row = 0; row < Most; row++)
            {
                float top = form.Reels.H - (Most - row) * RowNow;
                _view.WinFrames[reel][row].At(left - 12, top - 12, form.CellWidth + 24, RowNow + 24);
                _figures.CellAt(reel, row).At(left + form.CellWidth / 2, top + RowNow / 2, 0, 0).Scale = new Vector2(part);
            }
        }
    }
}
