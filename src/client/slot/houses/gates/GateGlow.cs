using System.Numerics;

namespace Kavora.Client;

/// <summary>The light behind a gate of bars, all of which is seen through the meshes: bright at the seam, deep at the edges.</summary>
internal sealed class GateGlow(Node node, GateDress dress, int side) : Image(node, node.World.Art.White)
{
    private const int Columns = 12;

    /// <summary>Where the tones of the light lie between seam and corners: white, the lamps' light, that light's deep tone and the dark.</summary>
    private static readonly float[] Rings = [.05f, .34f, .68f, 1.05f];

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        float seam = side == 0 ? box.Right : box.X;
        var (u, v) = ((Picture.U0 + Picture.U1) / 2, (Picture.V0 + Picture.V1) / 2);
        var (light, deep) = (dress.LightAt(Node.Fade), dress.LightAt(0));
        ReadOnlySpan<Color> tones = [light.Toward(Color.White, Node.Fade), light, dress.Dark.Toward(deep, .68f), dress.Dark.Toward(deep, .12f)];
        Span<Vertex> corners = stackalloc Vertex[(Columns + 1) * (Columns + 1)];
        for (int i = 0; i < corners.Length; i++)
        {
            float x = box.X + i % (Columns + 1) * box.W / Columns;
            float y = box.Top - i / (Columns + 1) * box.H / Columns;
            float away = new Vector2((x - seam) / box.W, 1.5f * (y - box.CenterY) / box.H).Length();
            corners[i] = new(x, y, u, v, pen.Tint(ToneAt(away, tones)));
        }

        pen.Grid(Picture.Page.Texture, corners, Columns);
    }

    private static Color ToneAt(float away, ReadOnlySpan<Color> tones)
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
