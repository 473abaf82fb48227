using System.Numerics;

namespace Kavora.Client;

/// <summary>A disc in equal sectors, each with its colours at the rim and in the middle. The first one stands at the top, the others follow the clock.</summary>
public sealed class SectorDisc(Node node, IReadOnlyList<(Color Rim, Color Middle)> colours) : Visual(node)
{
    private const int StepsPerDisc = 96;

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        var centre = new Vector2(box.CenterX, box.CenterY);
        float radius = box.W / 2;
        var white = World.Art.White;
        int steps = Math.Max(1, StepsPerDisc / colours.Count);
        float step = MathF.Tau / colours.Count / steps;
        for (int i = 0; i < colours.Count; i++)
        {
            uint light = pen.Tint(colours[i].Rim * Color);
            uint dark = pen.Tint(colours[i].Middle * Color);
            float from = (i - .5f) * MathF.Tau / colours.Count;
            for (int k = 0; k < steps; k++)
            {
                var a = Corner(centre, radius, from + k * step, light);
                var b = Corner(centre, radius, from + (k + 1) * step, light);
                var c = new Vertex(centre.X, centre.Y, 0, 0, dark);
                pen.Shape(white.Page.Texture, c, a, b, b);
            }
        }
    }

    private static Vertex Corner(Vector2 centre, float radius, float angle, uint tint)
    {
        (float sin, float cos) = MathF.SinCos(angle);
        return new Vertex(centre.X + sin * radius, centre.Y + cos * radius, 0, 0, tint);
    }
}
