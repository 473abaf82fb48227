namespace Kavora.Host;

/// <summary>How shapes end at a clip, sharply or in a fade.</summary>
public sealed partial class Pen
{
    /// <summary>Cuts along the lines at which the fade begins, so that the corners of the nine pieces can carry it.</summary>
    private void CutSoftly(int texture, ReadOnlySpan<Vertex> shape)
    {
        var (clip, area) = (_clip, _fadeArea);
        ReadOnlySpan<float> x = [area.X, area.X + _fadeReach.X, area.Right - _fadeReach.X, area.Right];
        ReadOnlySpan<float> y = [area.Y, area.Y + _fadeReach.Y, area.Top - _fadeReach.Y, area.Top];
        for (int piece = 0; piece < 9; piece++)
        {
            (int row, int column) = Math.DivRem(piece, 3);
            _clip = clip.And(new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]));
            if (_clip is { W: > 0, H: > 0 })
            {
                Cut(texture, shape);
            }
        }

        _clip = clip;
    }

    private Vertex Faded(in Vertex vertex)
    {
        float part = Part(vertex.X - _fadeArea.X, _fadeArea.W, _fadeReach.X) * Part(vertex.Y - _fadeArea.Y, _fadeArea.H, _fadeReach.Y);
        uint scale = (uint)(part * 256);

        // Premultiplied, so all four bytes shrink alike: two at a time.
        return vertex with { Color = (vertex.Color & 0xFF00FF) * scale >> 8 & 0xFF00FF | (vertex.Color >> 8 & 0xFF00FF) * scale & 0xFF00FF00 };

        static float Part(float at, float length, float reach) => reach > 0 ? Math.Clamp(Math.Min(at, length - at) / reach, 0, 1) : 1;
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

        for (int i = 0; i < count && _fadeReach != default; i++)
        {
            from[i] = Faded(from[i]);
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
