namespace Kavora.Client;

/// <summary>A rectangle whose colour runs from its top to its foot.</summary>
public sealed class GradientBox(Node node, Color top, Color foot) : Visual(node)
{
    public override void Draw(Pen pen) => pen.Quad(World.Art.White, Node.Box, pen.Tint(top * Color), pen.Tint(foot * Color));
}
