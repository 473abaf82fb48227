/*
 * Lays a black sheet over a screen node and tweens its alpha between 0 and the given depth.
 */
namespace Kavora.Client;

/// <summary>Darkens the screen behind a map. It is off while it is clear.</summary>
internal sealed class MapShade
{
    private readonly float _depth;

    public MapShade(Node screen, float depth)
    {
        (Node, _depth) = (new Node(screen, "map-dark").Fill(), depth);
        _ = new Image(Node, screen.World.Art.White) { Color = new Color(0, 0, 0) };
        (Node.Active, Node.Alpha) = (false, 0);
    }

    public Node Node { get; }

    public void Fade(bool isDark, float seconds)
    {
        var tweens = Node.World.Tweens;
        // Otherwise a clearing fade still under way could end by switching the node off during a
        // new darkening.
        tweens.Kill(Node);
        Node.Active = true;
        tweens.Fade(Node, isDark ? _depth : 0, seconds).OnComplete(() => Node.Active = isDark);
    }
}
