/*
 * Stretches a chain of drawn links from one node to another. Strike measures the way, lets Link
 * fit the chain to it, then places, turns and opens the bolt; Hide only switches it off, so the
 * next Strike uses the same links again. The looping flicker scales the inner shape while the
 * opening tween scales the outer node, so neither overwrites the other.
 */
using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>Lightning that shoots from one place to another. It is made of as many links as the way needs, so that each looks as it was drawn.</summary>
public sealed class LightningBolt
{
    private const float DrawnLength = 372;
    private const float DrawnMargin = 14;
    private const float LinkLength = 250;
    public const float ShootTime = .05f;
    private const float Flicker = .07f;

    private static readonly ClipSet Flickering = new("bolt", new Clip(
        "flicker",
        2 * Flicker + .01f,
        true,
        new Track("", Moves.ScaleY, (0, 1), (Flicker, .8f), (Flicker + .01f, -1), (2 * Flicker, -.8f), (2 * Flicker + .01f, 1))));

    private readonly SlotTheme _theme;
    private readonly Node _node;
    private readonly Node _shape;
    private readonly List<Node> _links = [];

    public LightningBolt(Node on, SlotTheme theme)
    {
        _theme = theme;
        _node = new Node(on, "bolt") { Active = false };
        _shape = new Node(_node, "shape");
        _ = new Animator(_shape, Flickering, "flicker");
    }

    public void Strike(Node from, Node to)
    {
        var way = _node.Parent!.ToLocal(to.WorldPosition) - _node.Parent.ToLocal(from.WorldPosition);
        Link(way.Length());
        _node.WorldPosition = from.WorldPosition;
        _node.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        _node.Scale = new Vector2(0, 1);
        _node.Active = true;
        _node.World.Tweens.Scale(_node, 1, ShootTime);
    }

    public void Hide() => _node.Active = false;

    private void Link(float way)
    {
        // One link for about 250 units, and at least one: a way of 600 gives 2 links of 300 each,
        // scaled to 300 / 372 = 0.81.
        int count = Math.Max(1, (int)MathF.Round(way / LinkLength));
        while (_links.Count < count)
        {
            var link = new Node(_shape, "link");
            link.Picture(_theme.Own("bolt"), -DrawnMargin, -50);
            _links.Add(link);
        }

        float size = way / count / DrawnLength;
        foreach (var (i, link) in _links.Index())
        {
            // Links left over from a longer strike stay in the list and are only switched off.
            link.Active = i < count;
            link.X = i * way / count;
            link.Scale = new Vector2(size, Math.Max(.5f, size) * (i % 2 == 0 ? 1 : -1));
        }
    }
}
