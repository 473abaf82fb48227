using System.Numerics;
using Kavora.Host;

namespace Kavora.Desktop;

/// <summary>What a window of another form shows beside the picture: the colours of its edges go on there and grow dark.</summary>
internal static class Margins
{
    /// <summary>Both margins, each in layers that lie a little apart: their middle blends the few pixels of <see cref="GlEdges"/>.</summary>
    public const int Quads = 2 * Layers;

    private const int Layers = 4;

    /// <summary>How bright a margin is beside the picture and at the window's edge, of 255.</summary>
    private const uint Near = 160;
    private const uint Far = 56;

    public static void Lay(Span<Vertex> corners, in Letterbox place)
    {
        bool beside = place.X > 0;
        var window = new Vector2(place.WindowWidth, place.WindowHeight);
        var firstEnd = beside ? new Vector2(place.X, window.Y) : new Vector2(window.X, place.Y);
        var second = beside ? new Vector2(place.X + place.Width, 0) : new Vector2(0, place.Y + place.Height);
        for (int layer = 0; layer < Layers; layer++)
        {
            Lay(corners[(layer * 8)..], place, Vector2.Zero, firstEnd, layer);
            Lay(corners[(layer * 8 + 4)..], place, second, window, layer);
        }
    }

    private static void Lay(Span<Vertex> corners, in Letterbox place, Vector2 from, Vector2 to, int layer)
    {
        corners[0] = Corner(place, from.X, from.Y, layer);
        corners[1] = Corner(place, to.X, from.Y, layer);
        corners[2] = Corner(place, to.X, to.Y, layer);
        corners[3] = Corner(place, from.X, to.Y, layer);
    }

    private static Vertex Corner(in Letterbox place, float x, float y, int layer)
    {
        float shift = ((layer + .5f) / Layers - .5f) / GlEdges.Side;
        float across = x / place.WindowWidth;
        float up = 1 - y / place.WindowHeight;
        return place.X > 0
            ? new Vertex(x, y, Half(across), up + shift, Tint(across, layer))
            : new Vertex(x, y, across + shift, Half(up), Tint(up, layer));
    }

    private static float Half(float at) => at < .5f ? .25f : .75f;

    /// <summary>The first layer covers all, the second lets half of it through, the third two thirds, and so on: each counts the same in the end.</summary>
    private static uint Tint(float at, int layer)
    {
        uint share = (uint)layer + 1;
        return (at is 0 or 1 ? Far : Near) / share * 0x010101 | byte.MaxValue / share << 24;
    }
}
