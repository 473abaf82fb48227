namespace Kavora.Client;

/// <summary>A rectangle whose colour runs from its top to its foot.</summary>
public sealed class GradientBox(Node node, Color top, Color foot) : Visual(node)
{
    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        uint above = pen.Tint(top * Color);
        uint below = pen.Tint(foot * Color);
        pen.Shape(
            World.Art.White.Page.Texture,
            new(box.X, box.Top, 0, 0, above),
            new(box.Right, box.Top, 0, 0, above),
            new(box.Right, box.Y, 0, 0, below),
            new(box.X, box.Y, 0, 0, below));
    }
}
