namespace Kavora.Games.G023;

/// <summary>What can lie over one reel: a swirl of flames, and a wild as high as the reel.</summary>
public sealed class WildReel
{
    private const string Swirling = "swirl";
    private const string Tornado = "fire_tornado";
    private const float Width = 156;
    private const float Height = 414;
    private const int Rings = 4;
    private const float Storey = 66;

    /// <summary>The height of the flames, as a part of their width.</summary>
    private const float FlameHeight = 230 / 160f;

    /// <summary>The storeys of the fire sway out of step; at last they swell to the reel's width and burn off from below.</summary>
    private static readonly ClipSet Funnel = new(
        "flames",
        new Clip(Swirling, .36f, true, [.. Enumerable.Range(0, Rings).SelectMany(Circle)]),
        new Clip(Tornado, 1.4f, false, [.. Enumerable.Range(0, Rings).SelectMany(BurnOff)]));

    private readonly Node _body;
    private readonly Node _trident;
    private readonly Node _shade;
    private readonly Animator _funnel;

    /// <param name="view">The reels.</param>
    /// <param name="layer">Lies below the frames of wins.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="reel">Which of them.</param>
    /// <param name="pillar">The picture behind the wild.</param>
    public WildReel(ReelsView view, Node layer, SlotTheme theme, int reel, string pillar)
    {
        Wild = layer.Picture(theme.Own(pillar), 0, 0).Node.Stands(Column(view.Wide, reel), Column(view.Upright, reel));
        _body = new Node(Wild, "body");
        _body.OnForm(upright => _body.Scale = new((upright ? view.Upright : view.Wide).CellWidth / 160));
        _trident = new Node(_body, "trident");
        _trident.Picture(theme.Own("wild-trident"), -Width / 2, -Height / 2, Width);
        _trident.Text("", 0, 17, new TextLook(40, Edge: 7), fit: 124).Says("slot_wild");
        _shade = new Image(new Node(Wild, "shade").Fill(), theme.World.Art.White) { Color = PanelKit.Dark.Fade(.6f) }.Node;

        Flames = view.OnCell(layer, reel, 1, "flames");
        var fitted = new Node(Flames, "fitted");
        fitted.OnForm(upright => fitted.Scale = upright ? SizeIn(view.Upright) : SizeIn(view.Wide));
        var funnel = new Node(fitted, "funnel");
        for (int ring = 0; ring < Rings; ring++)
        {
            float size = WidthOf(ring);
            var storey = funnel.Picture(theme.Own("flame-ring"), -size / 2, Height / 2 - FlameHeight * size - ring * Storey, size).Node;
            (storey.Name, storey.SiblingIndex, storey.Scale) = (NameOf(ring), 0, new(ring % 2 == 0 ? 1 : -1, 1));
        }

        _funnel = new Animator(funnel, Funnel, Swirling);
        Wild.Active = Flames.Active = _shade.Active = false;
    }

    public Node Wild { get; }

    public Node Flames { get; }

    public void Swirl()
    {
        Flames.Active = true;
        _funnel.Play(Swirling, 0);
    }

    public void Burst() => _funnel.Play(Tornado, 0);

    /// <param name="isWinning">Outside the win that is shown it is dark like the other symbols; null when none is shown.</param>
    public void Cheer(bool? isWinning)
    {
        _shade.Active = isWinning == false;
        _trident.Calm();
        if (isWinning == true)
        {
            _trident.Pulse(1.06f, .6f);
        }
    }

    private static string NameOf(int ring) => FormattableString.Invariant($"ring{ring}");

    private static float WidthOf(int ring) => Width - 10 * ring;

    private static System.Numerics.Vector2 SizeIn(ReelForm form) => new(form.CellWidth / Width, form.Reels.H / Height);

    private static float SwayOf(int ring, int sixth) => (2 + 2 * ring) * MathF.Sin(sixth * MathF.Tau / 6 + ring);

    private static Track[] Circle(int ring) =>
    [
        new(NameOf(ring), Moves.X, [.. Enumerable.Range(0, 7).Select(step => new KeyPoint(step * .06f, SwayOf(ring, step)))]),
        new(NameOf(ring), Moves.ScaleY, (0, 1), (.09f + ring % 3 * .09f, 1.18f), (.36f, 1)),
    ];

    private static Track[] BurnOff(int ring) =>
    [
        new(NameOf(ring), Moves.Scale, (0, 1), (.2f, Width / WidthOf(ring), Ease.Out)),
        new(NameOf(ring), Moves.Alpha, (.3f + ring * .12f, 1), (.6f + ring * .12f, 0)),
    ];

    private static Place Column(ReelForm form, int reel) => form.Cell(reel, 0) with { Height = form.Reels.H };
}
