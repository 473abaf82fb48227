using System.Numerics;

namespace Kavora.Client;

/// <summary>The marker of a map. It keeps to the way, wherever that lies in this form of the screen.</summary>
internal sealed class MapWalker
{
    private static readonly ClipSet Bobbing = new("marker", new Clip("bob", 1, true, new Track("", Moves.Y, (0, 0), (.5f, 9), (1, 0))));

    private readonly MapLand _land;
    private readonly Node _figure;

    public MapWalker(Node on, MapLand land)
    {
        _land = land;
        Node = on.Box("marker", 0, 0, land.WalkerSize.X, land.WalkerSize.Y);
        _figure = new FittedImage(new Node(Node, "figure").Fill(), land.Walker).Node;
        _ = new Animator(_figure, Bobbing, "bob");
    }

    public Node Node { get; }

    /// <summary>How many points the marker has behind it, and the part of the way to the next.</summary>
    public float Way { get; private set; }

    public void Put(float way)
    {
        var (place, goesLeft) = _land.WalkerAt(Way = way);
        Node.Position = place * new Vector2(1, -1);
        _figure.Scale = new Vector2(goesLeft ? -1 : 1, 1);
    }

    public Tween Hop(int point, float seconds, int hops, float height)
    {
        var tweens = Node.World.Tweens;
        tweens.Shift(Node, new Vector2(0, height), seconds / (2 * hops)).Eased(Ease.Out).Loops(2 * hops, true);
        return tweens.To(() => Way, Put, point, seconds, Node).Eased(Ease.InOut);
    }
}
