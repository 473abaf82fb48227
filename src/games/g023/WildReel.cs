namespace Kavora.Games.G023;

/// <summary>What can lie over one reel: a swirl of flames, and a wild as high as the reel.</summary>
public sealed class WildReel
{
    private const float Height = 414;

    private static readonly ClipSet Flicker = new("flames", new Clip(
        "swirl",
        .3f,
        true,
        new Track("", Moves.ScaleX, (0, 1), (.1f, .86f), (.2f, 1.1f), (.3f, 1)),
        new Track("", Moves.ScaleY, (0, 1), (.15f, 1.08f), (.3f, 1))));

    private readonly Node _body;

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
        _body.Figure(theme.Own("imp"), -74, -184, 148);
        _body.Picture(theme.Own("wild-flame"), -78, -28, 156);

        Flames = view.OnCell(layer, reel, 1, "flames");
        var swirl = new Node(Flames, "swirl");
        for (int flame = 0; flame < 4; flame++)
        {
            swirl.Picture(theme.Own("classic-12-flame-red"), -104 + flame % 2 * 8, -Height / 2 - 34 + flame * 84, 200);
        }

        _ = new Animator(swirl, Flicker, "swirl");
        Wild.Active = Flames.Active = false;
    }

    public Node Wild { get; }

    public Node Flames { get; }

    /// <summary>What stands on the pillar, counted from its middle.</summary>
    public Node Body => _body;

    public void Cheer(bool isWinning)
    {
        _body.Calm();
        if (isWinning)
        {
            _body.Pulse(1.1f, .6f);
        }
    }

    private static Place Column(ReelForm form, int reel) => form.Cell(reel, 0) with { Height = form.Reels.H };
}
