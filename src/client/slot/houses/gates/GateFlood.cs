using System.Numerics;

namespace Kavora.Client;

/// <summary>Light that fills one half of a doorway. It is white in the middle of the whole and has the colour of the lamps at the edges.</summary>
internal sealed class GateFlood(Node node, GateDress dress, int side) : Image(node, node.World.Art.White)
{
    private const float Whitened = .75f;
    private const int Meshes = 12;

    /// <summary>Its tones from the seam to the corners, where bars let all of it be seen: white, the lamps' light, that light's deep tone and the dark.</summary>
    private static readonly float[] Rings = [.05f, .34f, .68f, 1.05f];

    /// <summary>It is seen through the meshes of bars.</summary>
    public bool IsBehindBars { get; init; }

    public override void Draw(Pen pen)
    {
        if (IsBehindBars)
        {
            DrawGlow(pen);
            return;
        }

        Color = dress.LightAt(Node.Fade);
        var box = Node.Box;
        var (inner, outer) = side == 0 ? (box.Right, box.X) : (box.X, box.Right);
        var (u, v) = ((Picture.U0 + Picture.U1) / 2, (Picture.V0 + Picture.V1) / 2);
        uint rim = pen.Tint(Color);
        uint core = pen.Tint(Color.Toward(Color.White, Whitened * Node.Fade));
        Fill(box.Top);
        Fill(box.Y);

        void Fill(float end) => pen.Shape(
            Picture.Page.Texture,
            new Vertex(outer, box.CenterY, u, v, rim),
            new Vertex(inner, box.CenterY, u, v, core),
            new Vertex(inner, end, u, v, rim),
            new Vertex(outer, end, u, v, rim));
    }

    private void DrawGlow(Pen pen)
    {
        var box = Node.Box;
        float seam = side == 0 ? box.Right : box.X;
        var (u, v) = ((Picture.U0 + Picture.U1) / 2, (Picture.V0 + Picture.V1) / 2);
        var (light, deep) = (dress.LightAt(Node.Fade), dress.LightAt(0));
        ReadOnlySpan<Color> tones = [light.Toward(Color.White, Node.Fade), light, dress.Dark.Toward(deep, .68f), dress.Dark.Toward(deep, .12f)];
        Span<Vertex> corners = stackalloc Vertex[(Meshes + 1) * (Meshes + 1)];
        for (int i = 0; i < corners.Length; i++)
        {
            float x = box.X + i % (Meshes + 1) * box.W / Meshes;
            float y = box.Top - i / (Meshes + 1) * box.H / Meshes;
            float away = new Vector2((x - seam) / box.W, 1.5f * (y - box.CenterY) / box.H).Length();
            corners[i] = new(x, y, u, v, pen.Tint(GlowAt(away, tones)));
        }

        pen.Grid(Picture.Page.Texture, corners, Meshes);
    }

    private static Color GlowAt(float away, ReadOnlySpan<Color> tones)
    {
        int ring = 0;
        while (ring < Rings.Length && away >= Rings[ring])
        {
            ring++;
        }

        return ring == 0 ? tones[0]
            : ring == Rings.Length ? tones[^1]
            : tones[ring - 1].Toward(tones[ring], (away - Rings[ring - 1]) / (Rings[ring] - Rings[ring - 1]));
    }
}
