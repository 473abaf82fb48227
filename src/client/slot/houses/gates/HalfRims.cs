/*
 * Draws a gold board with a dark outline along the edge of each half, within the gap between them.
 * The right half's shift is mirrored for the left one, so the node itself stays where they meet.
 */
namespace Kavora.Client;

/// <summary>The edges of two halves of the screen, as thick as boards; they are gone where the halves meet.</summary>
/// <param name="half">The right one.</param>
internal sealed class HalfRims(Node node, Node half) : Visual(node)
{
    private const float Thick = 10;
    private const float Line = 3;

    private static readonly Color Outline = Color.Hex(TextLook.Plum);
    private static readonly Color Lit = Color.Hex(0xFFE9A0);
    private static readonly Color Gold = Color.Hex(0xE8961A);

    public override void Draw(Pen pen)
    {
        float apart = half.Shift.X;
        // Full thickness is reached at a shift of 40; at 20 it is 5, and at 0 or less nothing is
        // drawn.
        float thick = Math.Min(Thick, apart / 4);
        if (thick > 0)
        {
            DrawEdge(pen, -apart, thick);
            DrawEdge(pen, apart, -thick);
        }
    }

    private void DrawEdge(Pen pen, float from, float thick)
    {
        var (box, texture) = (Node.Box, World.Art.White.Page.Texture);
        // Takes the sign of thick, so the same sums serve both edges, each growing toward the
        // middle.
        float line = Line * thick / Thick;
        Fill(from, from + thick + line, Outline, Outline);
        Fill(from + line, from + thick, Lit, Gold);

        void Fill(float near, float far, Color first, Color last)
        {
            var (a, b) = (pen.Tint(first), pen.Tint(last));
            pen.Shape(texture, new(near, box.Top, .5f, .5f, a), new(far, box.Top, .5f, .5f, b), new(far, box.Y, .5f, .5f, b), new(near, box.Y, .5f, .5f, a));
        }
    }
}
