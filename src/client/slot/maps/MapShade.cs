namespace Kavora.Client;

/// <summary>Darkens the screen behind a map or its wheel. It is off while it is clear.</summary>
public sealed class MapShade
{
    private readonly float _depth;

    /// <param name="node">Is drawn dark already.</param>
    /// <param name="depth">How much of that shows.</param>
    public MapShade(Node node, float depth = 1)
    {
        (Node, _depth) = (node, depth);
        (node.Active, node.Alpha) = (false, 0);
    }

    public Node Node { get; }

    public static MapShade Black(Node on, string name, float depth) =>
        new(new Image(new Node(on, name).Fill(), on.World.Art.White) { Color = new Color(0, 0, 0) }.Node, depth);

    public void Fade(bool isDark, float seconds)
    {
        var tweens = Node.World.Tweens;
        tweens.Kill(Node);
        Node.Active = true;
        tweens.Fade(Node, isDark ? _depth : 0, seconds).OnComplete(() => Node.Active = isDark);
    }
}
