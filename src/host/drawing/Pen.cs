using System.Numerics;

namespace Kavora.Host;

/// <summary>Writes the quads of one visual: applies its matrix, its alpha, the look of its figure and the rectangle masks around it.</summary>
public sealed partial class Pen
{
    private readonly DrawList _list;
    private Matrix3x2 _matrix;
    private Rect _clip;
    private bool _clipped;
    private Rect _fadeArea;
    private Vector2 _fadeReach;
    private float _alpha;
    private Color _tint;
    private byte _depth;
    private MaskStep _step;
    private Blend _blend;
    private Vector2 _hinge;
    private float _growth;

    internal Pen(DrawList list) => _list = list;

    /// <summary>Where own space begins on the screen.</summary>
    internal Vector2 Origin => _matrix.Translation;

    /// <summary>What the visual's colour becomes in its vertices.</summary>
    public uint Tint(in Color color) => (color * _tint).Premultiplied(_alpha);

    /// <summary>What follows is seen only inside a rectangle of own space, and fades toward its edge as under a <see cref="SoftMask"/>.</summary>
    public void FadeWithin(in Rect box, Vector2 softness)
    {
        var a = Vector2.Transform(new Vector2(box.X, box.Y), _matrix);
        var b = Vector2.Transform(new Vector2(box.Right, box.Top), _matrix);
        var area = new Rect(Math.Min(a.X, b.X), Math.Min(a.Y, b.Y), Math.Abs(b.X - a.X), Math.Abs(b.Y - a.Y));
        _clip = _clipped ? _clip.And(area) : area;
        _clipped = true;
        Soften(area, softness);
    }

    /// <summary>Leans everything that follows by a part of its height, and lifts it by a part of its width, both counted from a point that stays.</summary>
    public void Skew(float lean, float lift = 0, float fromX = 0, float fromY = 0) =>
        _matrix = new Matrix3x2(1, lift, lean, 1, -lean * fromY, -lift * fromX) * _matrix;

    /// <summary>What follows grows with its distance from a hinge, as a door does whose free edge comes near.</summary>
    /// <param name="hinge">A point of own space, at the height that stays.</param>
    /// <param name="growth">How much the height grows for each pixel away from the hinge.</param>
    public void Swing(Vector2 hinge, float growth) => (_hinge, _growth) = (hinge, growth);

    /// <summary>A rectangle in the visual's own space with its part of a texture.</summary>
    public void Quad(int texture, float x0, float y0, float x1, float y1, float u0, float v0, float u1, float v1, uint color)
    {
        if (_growth != 0)
        {
            QuadOnDoor(texture, new(x0, y0, u0, v1, color), new(x1, y1, u1, v0, color));
            return;
        }

        var m = _matrix;
        float ax = m.M11 * x0;
        float ay = m.M12 * x0;
        float bx = m.M11 * x1;
        float by = m.M12 * x1;
        float cx = m.M21 * y0 + m.M31;
        float cy = m.M22 * y0 + m.M32;
        float dx = m.M21 * y1 + m.M31;
        float dy = m.M22 * y1 + m.M32;
        Put(
            texture,
            new(ax + dx, ay + dy, u0, v0, color),
            new(bx + dx, by + dy, u1, v0, color),
            new(bx + cx, by + cy, u1, v1, color),
            new(ax + cx, ay + cy, u0, v1, color));
    }

    /// <summary>The whole picture over a rectangle.</summary>
    public void Quad(Picture picture, in Rect box, uint color)
    {
        var held = picture.Held;
        float x = box.X + held.X * box.W;
        float y = box.Y + held.Y * box.H;
        Quad(picture.Page.Texture, x, y, x + held.W * box.W, y + held.H * box.H, picture.U0, picture.V0, picture.U1, picture.V1, color);
    }

    /// <summary>The whole picture in a colour that runs from the top to the foot.</summary>
    public void Quad(Picture picture, in Rect box, uint top, uint foot) => Shape(
        picture.Page.Texture,
        new(box.X, box.Top, picture.U0, picture.V0, top),
        new(box.Right, box.Top, picture.U1, picture.V0, top),
        new(box.Right, box.Y, picture.U1, picture.V1, foot),
        new(box.X, box.Y, picture.U0, picture.V1, foot));

    /// <summary>Four corners in own space, each with its own colour and place on the texture.</summary>
    public void Shape(int texture, in Vertex a, in Vertex b, in Vertex c, in Vertex d) => Put(texture, Place(a), Place(b), Place(c), Place(d));

    /// <summary>A grid of shapes, whose corners lie row by row. Neighbours share theirs to the last bit, so no hairline can open between them.</summary>
    public void Grid(int texture, ReadOnlySpan<Vertex> corners, int columns)
    {
        Span<Vertex> above = stackalloc Vertex[columns + 1];
        Span<Vertex> below = stackalloc Vertex[columns + 1];
        PlaceRow(corners, above);
        for (corners = corners[above.Length..]; corners.Length > 0; corners = corners[above.Length..])
        {
            PlaceRow(corners, below);
            for (int i = 0; i < columns; i++)
            {
                Put(texture, above[i], above[i + 1], below[i + 1], below[i]);
            }

            below.CopyTo(above);
        }
    }

    /// <summary>Copies all that has been drawn so far.</summary>
    internal void Copy(DrawList to) => _list.CopyTo(to);

    /// <summary>Draws what has been copied once more, so many pixels of the screen away.</summary>
    internal void Repeat(DrawList copied, Vector2 away)
    {
        foreach (ref readonly var command in copied.Commands)
        {
            (_blend, _depth, _step) = (command.State.Blend, command.State.Depth, command.State.Step);
            var corners = copied.Vertices.Slice(4 * command.FirstQuad, 4 * command.QuadCount);
            for (; corners.Length > 0; corners = corners[4..])
            {
                Put(command.State.Texture, Away(corners[0]), Away(corners[1]), Away(corners[2]), Away(corners[3]));
            }
        }

        Vertex Away(in Vertex vertex) => vertex with { X = vertex.X + away.X, Y = vertex.Y + away.Y };
    }

    internal void Begin(Visual visual, in Matrix3x2 matrix, float alpha, byte depth, MaskStep step)
    {
        _matrix = matrix;
        _alpha = alpha;
        _blend = visual.Blend;
        _depth = depth;
        _step = step;
        _growth = 0;
        _clipped = visual.Mask is not null;
        if (visual.Mask is { } mask)
        {
            _clip = mask.Area;
        }

        _fadeReach = default;
        if (visual.Mask?.Soft is { } soft)
        {
            Soften(soft.Area, soft.Softness);
        }

        _tint = Color.White;
        for (var figure = step == MaskStep.None ? visual.Whole : null; figure is not null; figure = figure.Outer)
        {
            _tint *= figure.Tint * figure.Material.Tint;
            _blend = figure.Material.Blend == Blend.Alpha ? _blend : figure.Material.Blend;
        }
    }

    /// <summary>Draws a rectangle on a door that swings, in columns so narrow that no line of the picture is seen to bend.</summary>
    private void QuadOnDoor(int texture, in Vertex low, in Vertex high)
    {
        const float Column = 40;
        int columns = 1 + (int)((high.X - low.X) / Column);
        var left = low;
        for (int i = 1; i <= columns; i++)
        {
            float part = (float)i / columns;
            var right = low with { X = low.X + (high.X - low.X) * part, U = low.U + (high.U - low.U) * part };
            Shape(texture, OnDoor(left with { Y = high.Y, V = high.V }), OnDoor(right with { Y = high.Y, V = high.V }), OnDoor(right), OnDoor(left));
            left = right;
        }
    }

    private Vertex OnDoor(in Vertex vertex) =>
        vertex with { Y = _hinge.Y + (vertex.Y - _hinge.Y) * (1 + _growth * Math.Abs(vertex.X - _hinge.X)) };

    private void Soften(in Rect area, Vector2 softness)
    {
        _fadeArea = area;
        _fadeReach = Vector2.Clamp(softness, Vector2.Zero, new Vector2(.5f)) * new Vector2(area.W, area.H);
    }

    private void PlaceRow(ReadOnlySpan<Vertex> corners, Span<Vertex> placed)
    {
        for (int i = 0; i < placed.Length; i++)
        {
            placed[i] = Place(corners[i]);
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

            if (_fadeReach != default)
            {
                CutSoftly(texture, [a, b, c, d]);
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
}
