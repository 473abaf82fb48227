using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>Lightning that shoots from one object to another and flickers there.</summary>
public sealed class LightningBolt
{
    private const float Thickness = 110;
    private const float ShootTime = .05f;
    private const float Flicker = .07f;

    private readonly Node _node;

    public LightningBolt(Node on, SlotTheme theme)
    {
        _node = new Node(on, "bolt") { Pivot = new Vector2(0, .5f), Active = false };
        var shape = new Image(new Node(_node, "shape").Fill(), on.World.Art[theme.Own("bolt")]).Node;
        var flicker = new Track("", Moves.ScaleY, (0, 1), (Flicker, .8f), (Flicker + .01f, -1), (2 * Flicker, -.8f), (2 * Flicker + .01f, 1));
        _ = new Animator(shape, new ClipSet("bolt", new Clip("flicker", 2 * Flicker + .01f, true, flicker)), "flicker");
    }

    public void Strike(Node from, Node to)
    {
        var way = _node.Parent!.ToLocal(to.WorldPosition) - _node.Parent.ToLocal(from.WorldPosition);
        _node.SizeDelta = new Vector2(way.Length(), Thickness);
        _node.WorldPosition = from.WorldPosition;
        _node.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        _node.Scale = new Vector2(0, 1);
        _node.Active = true;
        _node.World.Tweens.Scale(_node, 1, ShootTime);
    }

    public void Hide() => _node.Active = false;
}
