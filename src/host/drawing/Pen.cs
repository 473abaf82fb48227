using System.Numerics;

namespace Kavora.Host;

/// <summary>Writes the quads of one visual: applies its matrix, its alpha and the rectangle masks around it.</summary>
public sealed class Pen
{
    private readonly DrawList _list;
    private Matrix3x2 _matrix;
    private Rect _clip;
    private bool _clipped;
    private float _alpha;
    private byte _depth;
    private MaskStep _step;
    private Blend _blend;

    internal Pen(DrawList list) => _list = list;

    /// <summary>What the visual's colour becomes in its vertices.</summary>
    public uint Tint(in Color color) => color.Premultiplied(_alpha);

    /// <summary>Leans everything that follows by a part of its height, and lifts it by a part of its width, both counted from a point that stays.</summary>
    public void Skew(float lean, float lift = 0, float fromX = 0, float fromY = 0) =>
        _matrix = new Matrix3x2(1, lift, lean, 1, -lean * fromY, -lift * fromX) * _matrix;

    /// <summary>A rectangle in the visual's own space with its part of a texture.</summary>
    public void Quad(int texture, float x0, float y0, float x1, float y1, float u0, float v0, float u1, float v1, uint color)
    {
        var m = _matrix;
        float ax = m.M11 * x0;
        float ay = m.M12 * x0;
        float bx = m.M11 * x1;
        float by = m.M12 * x1;
        float cx = m.M21 * y0 + m.M31;
        float cy = m.M22 * y0 + m.M32;
        float dx = m.M21 * y1 + m.M31;
        float dy = m.M22 * y1 + m.M32;
        Put(texture, new(ax + dx, ay + dy, u0, v0, color), new(bx + dx, by + dy, u1, v0, color), new(bx + cx, by + cy, u1, v1, color), new(ax + cx, ay + cy, u0, v1, color));
    }

    /// <summary>The whole picture over a rectangle.</summary>
    public void Quad(Picture picture, in Rect box, uint color) =>
        Quad(picture.Page.Texture, box.X, box.Y, box.Right, box.Top, picture.U0, picture.V0, picture.U1, picture.V1, color);

    /// <summary>Four corners in own space, each with its own colour and place on the texture.</summary>
    public void Shape(int texture, in Vertex a, in Vertex b, in Vertex c, in Vertex d) => Put(texture, Place(a), Place(b), Place(c), Place(d));

    internal void Begin(Visual visual, in Matrix3x2 matrix, float alpha, byte depth, MaskStep step)
    {
        _matrix = matrix;
        _alpha = alpha;
        _blend = visual.Blend;
        _depth = depth;
        _step = step;
        _clipped = visual.Mask is not null;
        if (visual.Mask is { } mask)
        {
            _clip = mask.Area;
        }
    }

    private Vertex Place(in Vertex vertex)
    {
        var at = Vector2.Transform(new Vector2(vertex.X, vertex.Y), _matrix);
        return vertex with { X = at.X, Y = at.Y };
    }

    private void Put(int texture, in Vertex a, in Vertex b, in Vertex c, in Vertex d)
    {
        if (_clipped)
        {
            float left = Math.Min(Math.Min(a.X, b.X), Math.Min(c.X, d.X));
            float right = Math.Max(Math.Max(a.X, b.X), Math.Max(c.X, d.X));
            float top = Math.Min(Math.Min(a.Y, b.Y), Math.Min(c.Y, d.Y));
            float foot = Math.Max(Math.Max(a.Y, b.Y), Math.Max(c.Y, d.Y));
            if (right <= _clip.X || left >= _clip.Right || foot <= _clip.Y || top >= _clip.Top)
            {
                return;
            }

            if (left < _clip.X || right > _clip.Right || top < _clip.Y || foot > _clip.Top)
            {
                Cut(texture, [a, b, c, d]);
                return;
            }
        }

        var quad = _list.Quads(new DrawState(texture, _blend, _depth, _step), 1);
        quad[0] = a;
        quad[1] = b;
        quad[2] = c;
        quad[3] = d;
    }

    /// <summary>Cuts a convex outline at the four sides of the clip; what is left goes out as a fan of quads.</summary>
    private void Cut(int texture, ReadOnlySpan<Vertex> shape)
    {
        Span<Vertex> from = stackalloc Vertex[12];
        Span<Vertex> to = stackalloc Vertex[12];
        shape.CopyTo(from);
        int count = shape.Length;
        for (int side = 0; side < 4; side++)
        {
            int kept = 0;
            for (int i = 0; i < count; i++)
            {
                var p = from[i];
                var q = from[(i + 1) % count];
                float inP = Inside(p, side);
                float inQ = Inside(q, side);
                if (inP >= 0)
                {
                    to[kept++] = p;
                }

                if (inP >= 0 != inQ >= 0)
                {
                    float t = inP / (inP - inQ);
                    to[kept++] = new Vertex(p.X + (q.X - p.X) * t, p.Y + (q.Y - p.Y) * t, p.U + (q.U - p.U) * t, p.V + (q.V - p.V) * t, p.Color);
                }
            }

            var swap = from;
            from = to;
            to = swap;
            count = kept;
            if (count < 3)
            {
                return;
            }
        }

        for (int i = 1; i < count - 1; i += 2)
        {
            var quad = _list.Quads(new DrawState(texture, _blend, _depth, _step), 1);
            quad[0] = from[0];
            quad[1] = from[i];
            quad[2] = from[i + 1];
            quad[3] = from[Math.Min(i + 2, count - 1)];
        }
    }

    private float Inside(in Vertex vertex, int side) => side switch
    {
        0 => vertex.X - _clip.X,
        1 => _clip.Right - vertex.X,
        2 => vertex.Y - _clip.Y,
        _ => _clip.Top - vertex.Y,
    };
}
