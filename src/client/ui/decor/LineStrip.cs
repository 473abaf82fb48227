/*
 * Draws a separate four-cornered shape between each two neighbouring points, converting them to
 * local space on every draw; fewer than two points draw nothing.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A line through points of the world.</summary>
public sealed class LineStrip(Node node) : Visual(node)
{
    /// <summary>In units of the object's own space.</summary>
    public float Width { get; set; } = 4;

    public Vector2[] Points { get; set; } = [];

    public override void Draw(Pen pen)
    {
        uint tint = pen.Tint(Color);
        for (int i = 1; i < Points.Length; i++)
        {
            var from = Node.ToLocal(Points[i - 1]);
            var to = Node.ToLocal(Points[i]);
            var along = to - from;
            // Equal points have no direction, and the division by their distance would fail.
            if (along != Vector2.Zero)
            {
                // Half the width, at right angles: along (10, 0) with Width 4 gives (0, 2).
                var side = new Vector2(-along.Y, along.X) * (Width / 2 / along.Length());
                pen.Shape(World.Art.White.Page.Texture, Corner(from + side, tint), Corner(to + side, tint), Corner(to - side, tint), Corner(from - side, tint));
            }
        }
    }

    private static Vertex Corner(Vector2 at, uint tint) => new(at.X, at.Y, .5f, .5f, tint);
}
