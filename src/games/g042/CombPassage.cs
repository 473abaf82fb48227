/*
 * Covers the screen with a comb and clears it again while a bee flies across. The constructor
 * builds one clip of 4.7 seconds for wax, cells and light, and Play runs it beside the tweens of
 * the bee. The two share no signal, only matching times, so a change to the flight must be checked
 * against the clip. The wax is opaque from Full to Bursts, which is when the screen behind can
 * change unseen.
 */
using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>The way into the respin and out of it: the bee leaves her place, flies over the reels, and builds a comb that hides the screen.</summary>
internal sealed class CombPassage
{
    /// <summary>
    /// Must outlast the farthest cell: at (810, 700) it starts to go at about 4.4 seconds and is
    /// gone at 4.68. A greater Reach needs a longer clip.
    /// </summary>
    private const float Seconds = 4.7f;
    private const float Full = 2.9f;
    private const float Bursts = 4;
    private const float Cell = 250;
    private const int Reach = 4;

    /// <summary>Where she flies, in parts of half the screen; how large she is there, and how long it takes her.</summary>
    private static readonly (Vector2 Place, float Size, float Time)[] Way =
    [
        (new(-.6f, .5f), 1.1f, .6f), (new(-.25f, -.5f), 1.3f, .55f), (new(.2f, .55f), 1.4f, .55f), (new(.65f, -.35f), 1.5f, .55f),
        (new(0, 0), 2.1f, .65f), (new(0, .06f), 2.3f, 1.1f),
    ];

    private static readonly ClipSet Beating = new(
        "bee", new Clip("fly", .16f, true, new Track("bee/wings", Moves.Angle, (0, -14), (.08f, 16), (.16f, -14))));

    private readonly OneShot _comb;
    private readonly Node _bee;
    private readonly Node _home;

    /// <param name="screen">Lies over reels and boards.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="home">The bee beside the reels.</param>
    public CombPassage(Node screen, SlotTheme theme, Node home)
    {
        _home = home;
        var node = new Node(screen, "comb").Fill();
        _ = new Image(new Node(node, "wax").Fill(), theme.World.Art.White) { Color = Color.Hex(0x703400) };
        List<Track> tracks = [new("wax", Moves.Alpha, (Full - .3f, 0), (Full, 1), (Bursts, 1), (Bursts + .15f, 0))];
        for (int row = -Reach; row <= Reach; row++)
        {
            for (int column = -Reach; column < Reach; column++)
            {
                // Odd rows sit half a cell aside, so that the combs interlock. The remainder of a
                // negative odd row is -1, which still counts as odd.
                var place = new Vector2((column + (row % 2 == 0 ? 1 : .5f)) * .81f, row * .7f) * Cell;
                // The wax is the first track and each cell adds one, so the count gives names that
                // differ: cell1 to cell72.
                var cell = new Node(node, FormattableString.Invariant($"cell{tracks.Count}")) { Position = place };
                cell.Picture(theme.Own("map-cell"), -Cell / 2, -Cell / 2, Cell);
                // The comb grows from left to right, a little later in the outer rows: the cell at
                // x 0 in row 0 starts at 1.65 seconds.
                float built = 1.65f + place.X / 720 + Math.Abs(row) * .05f;
                // It bursts from the middle outwards.
                float gone = Bursts + place.Length() / 2700;
                tracks.Add(new(cell.Name, Moves.Scale, (built, 0), (built + .3f, 1, Ease.OutBack), (gone, 1), (gone + .28f, 0, Ease.In)));
            }
        }

        EffectKit.Rays(new Node(node, "light"), 0, 0, 1200, .8f);
        tracks.Add(new("light", Moves.Scale, (Full, 0), (Full + .3f, 1, Ease.Out), (Bursts, 1.1f), (Bursts + .3f, 0)));
        _bee = new Node(node, "flier");
        EffectKit.Sparks(new Node(_bee, "pollen"), 40, new Vector2(14, 36), new Vector2(80, 220), new Vector2(80));
        var body = new Node(_bee, "body");
        body.Figure(theme.Own("bee"), -88, -80, 176);
        _ = new Animator(body, Beating, "fly");
        _comb = new OneShot(node, new Clip("build", Seconds, false, [.. tracks]));
    }

    public IEnumerator<Wait> Play()
    {
        var tweens = _bee.World.Tweens;
        // The bee at home is hidden during the flight, so that only one is seen, and comes back
        // when the clip is over.
        _comb.Play(() => _home.Visible = true);
        (_bee.WorldPosition, _bee.Scale, _home.Visible) = (_home.WorldPosition, Vector2.One, false);
        // The times add up to 4 seconds, the same as Bursts, so the caller goes on as the comb
        // opens.
        foreach (var (place, size, time) in Way)
        {
            tweens.Move(_bee, place * _comb.Node.Size / 2, time).Eased(Ease.InOutSine);
            tweens.Scale(_bee, size, time);
            yield return time;
        }

        // Not waited for: she is home at 4.55 seconds, just before the clip ends and the other bee
        // takes her place.
        tweens.MoveWorld(_bee, _home.WorldPosition, .55f).Eased(Ease.InOutSine);
        tweens.Scale(_bee, 1, .55f);
    }
}
