/*
 * Draws a bolt from a prize to the award. The constructor builds the ripple and the bolt once, and
 * each Strike places, turns and stretches them before playing the same clip again.
 */
using System.Numerics;

namespace Kavora.Games.G008;

/// <summary>Marsh lightning that leaps from a prize to the award, while the water ripples round the prize.</summary>
public sealed class MarshBolt
{
    /// <summary>
    /// The bolt's height before stretching; Strike divides by it to find the scale.
    /// </summary>
    private const float Length = 400;
    private const float Seconds = 1.2f;

    /// <summary>
    /// The clip scales "reach" while Strike scales its parent "aim", so neither overwrites the
    /// other. The paths must match the node names in the constructor.
    /// </summary>
    private static readonly Clip Striking = new(
        "strike",
        Seconds,
        false,
        new Track("aim/reach", Moves.ScaleY, (0, 0), (.3f, 1, Ease.In)),
        new Track("aim/reach", Moves.ScaleX, (0, 1), (.3f, 1), (.36f, -1.2f), (.44f, 1.1f), (.52f, -1), (.6f, .8f), (.8f, .2f)),
        new Track("aim/reach", Moves.Alpha, (0, 1), (.6f, 1), (.8f, 0)),
        new Track("ripple", Moves.Scale, (0, .3f), (.3f, 1, Ease.Out), (Seconds, 1.25f)),
        new Track("ripple", Moves.Alpha, (0, 1), (.8f, 1), (Seconds, 0)));

    private readonly OneShot _shot;
    private readonly Node _aim;
    private readonly Node _award;

    /// <param name="size">How wide the ripple is; the bolt grows with it.</param>
    internal MarshBolt(Node layer, SlotTheme theme, Node award, float size)
    {
        var node = new Node(layer, "bolt");
        node.Picture(theme.Own("ripple"), -size / 2, -size * .22f, size, size * .44f);
        _aim = new Node(node, "aim");
        new Node(_aim, "reach").Picture(theme.Own("marsh-bolt"), -size / 5, -Length, size * .4f, Length);
        (_shot, _award) = (new OneShot(node, Striking), award);
    }

    public void Strike(Node from)
    {
        // Moving the node to the award and reading Position turns the award's place into the
        // node's own coordinates, as needed for the difference below.
        _shot.Node.WorldPosition = _award.WorldPosition;
        var end = _shot.Node.Position;
        _shot.Node.WorldPosition = from.WorldPosition;
        var way = end - _shot.Node.Position;
        // A way of (0, 400) gives angle 0 and scale 1; (300, 400) is 500 long and gives about -37
        // degrees and scale 1.25.
        _aim.Angle = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
        _aim.Scale = new Vector2(1, way.Length() / Length);
        _shot.Play();
    }
}
