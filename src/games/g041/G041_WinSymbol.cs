/*
 * Shows a wild over one cell, with a motion chosen by its multiplier. Show dresses the face, makes
 * it opaque and starts a clip on the figure. The end of a clip hides nothing, so the owner calls
 * Init to take the wild away and bring the figure back to rest.
 */
namespace Kavora.Games.G041;

/// <summary>A wild that moves in its cell, each multiplier in its own way. Over a turning reel it has a ground of its own.</summary>
public sealed class G041_WinSymbol
{
    public const string Change = "Change";

    private const float Seconds = 1.2f;

    /// <summary>
    /// Show picks these clips by name, so a further multiplier needs a clip here and a wider clamp
    /// there. Scales of the figure and of its load multiply: _x5 reaches 1.3 × 1.35, about 1.76, at
    /// .25 seconds.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "wild",
        new Clip(Change, .7f, false,
            new Track("", Moves.ScaleX, (0, 0), (.2f, 1.25f, Ease.Out), (.35f, .95f), (.5f, 1)),
            new Track("", Moves.ScaleY, (0, 1.3f), (.25f, 1.15f), (.5f, 1))),
        new Clip(Change + "_x0", Seconds, false, Hop(14)),
        new Clip(Change + "_x1", Seconds, false, Hop(14), new Track("symbol/load", Moves.Angle, (0, 0), (.2f, 12), (.45f, -12), (.7f, 0))),
        new Clip(Change + "_x2", Seconds, false, Hop(18), Swell(1.4f)),
        new Clip(Change + "_x3", Seconds, false, Hop(20), Swell(1.5f), new Track("", Moves.Angle, (0, 0), (.15f, 12), (.4f, -12), (.65f, 8), (.9f, 0))),
        new Clip(Change + "_x4", Seconds, false, Hop(22), Swell(1.55f),
            new Track("", Moves.ScaleX, (.1f, 1), (.25f, .1f), (.4f, 1), (.55f, .1f), (.7f, 1.1f), (.9f, 1))),
        new Clip(Change + "_x5", Seconds, false,
            new Track("", Moves.Scale, (0, 1), (.25f, 1.3f, Ease.OutBack), (.9f, 1.25f), (Seconds, 1)),
            Swell(1.35f),
            new Track("symbol/board", Moves.Angle, (.1f, 0), (.9f, -360))));

    private readonly G041_ReelFaceEasing _face;
    private readonly Image _ground;
    private readonly Animator _sgcWinSymbol;

    /// <param name="cell">From <see cref="ReelsView.OnCell"/>.</param>
    public G041_WinSymbol(Node cell, G041_GameManager hub)
    {
        _ground = CellKit.Ground(hub.Stage.View, hub.Stage.Theme, cell);
        var figure = new Node(cell, "wild");
        _face = new G041_ReelFaceEasing(figure, hub);
        _sgcWinSymbol = new Animator(figure, Motions);
        Init();
    }

    public void Init()
    {
        _ground.Enabled = _face.Node.Active = false;
        _sgcWinSymbol.ToRest();
    }

    /// <param name="motion">By default that of the multiplier.</param>
    public void Show(int rSymbolId, int rXOdds, bool isOverTurningReel = false, string? motion = null)
    {
        (_ground.Enabled, _face.Node.Active) = (isOverTurningReel, true);
        _face.Show(rSymbolId, rXOdds);
        _face.SetAlphaImmediately(1);
        // Odds outside 0 to 5 take the nearest clip: 10 plays Change_x5, while the face is still
        // given 10.
        _sgcWinSymbol.Play(motion ?? FormattableString.Invariant($"{Change}_x{Math.Clamp(rXOdds, 0, 5)}"), 0);
    }

    /// <summary>
    /// Two hops, the second half as high: Hop(14) is at 14 after .2 seconds, down at .42, at 7 by
    /// .6 and down again at .78.
    /// </summary>
    private static Track Hop(float height) =>
        new("", Moves.Y, (0, 0), (.2f, height, Ease.Out), (.42f, 0, Ease.In), (.6f, height / 2, Ease.Out), (.78f, 0, Ease.In));

    /// <summary>
    /// Ends at 1, so the load keeps its own size: Swell(1.4) goes from .4 to 1.4, then about 1.29,
    /// then 1.
    /// </summary>
    private static Track Swell(float size) => new("symbol/load", Moves.Scale, (0, .4f), (.25f, size, Ease.OutBack), (.8f, size * .92f), (Seconds, 1));
}
