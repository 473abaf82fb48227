using System.Numerics;

namespace Kavora.Client;

/// <summary>One picture of a figure with a <see cref="Head"/>: bent over a grid while the face moves, with lids over its eyes.</summary>
internal sealed class HeadPart : IPainter
{
    /// <summary>About the size of a field of the grid; a small part needs few.</summary>
    private const float Field = 20;
    private const int LidSteps = 14;
    private const int LidLines = 7;
    private const float Softness = 1;

    /// <summary>A quite flat edge would have no direction at its ends.</summary>
    private const float Flattest = .01f;

    private readonly Head _head;
    private readonly Image _image;
    private readonly int _columns;
    private readonly int _rows;

    /// <summary>The corners of the fields, row by row, as they were bent last.</summary>
    private readonly Vertex[] _mesh;
    private Bending _bending;

    public HeadPart(Head head, Image image)
    {
        _head = head;
        _image = image;
        image.Painter = this;
        Corner = FindCorner(head.Node, image);
        (_columns, _rows) = ((int)MathF.Ceiling(Size.X / Field), (int)MathF.Ceiling(Size.Y / Field));
        _mesh = new Vertex[(_columns + 1) * (_rows + 1)];
    }

    public string Name => _image.Node.Name;

    public IReadOnlyList<Eye> Eyes => _image.Picture.Eyes;

    /// <summary>The picture's place in the figure, from the top left corner, as long as the figure stands still.</summary>
    public Vector2 Corner { get; }

    public Vector2 Size => new(_image.Picture.Width, _image.Picture.Height);

    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        bool isBent = _head.IsBent && _head.Reaches(Corner, Size);
        bool blinks = _head.Lids > 0 && picture.Eyes.Count > 0;
        if (!isBent && !blinks)
        {
            return false;
        }

        var sheet = new Sheet(pen, picture, box, this);
        if (isBent)
        {
            Bend(sheet, new Bending(picture, box, tint, _head.Middle, _head.Moved));
            pen.Grid(picture.Page.Texture, _mesh, _columns);
        }
        else
        {
            pen.Quad(picture, box, tint);
        }

        for (int i = 0; blinks && i < picture.Eyes.Count; i++)
        {
            DrawLid(sheet, picture.Eyes[i], _head.Lids, tint);
        }

        return true;
    }

    /// <summary>The picture's corner in the figure, whose parts have no scale of their own.</summary>
    private static Vector2 FindCorner(Node figure, Image image)
    {
        var box = image.Node.Box;
        var at = new Vector2(box.X, box.Top);
        for (var node = image.Node; !node.Is(figure); node = node.Parent!)
        {
            at += node.LocalPosition;
        }

        var whole = figure.Box;
        return new Vector2(at.X - whole.X, whole.Top - at.Y) * (image.Picture.Width / box.W);
    }

    /// <summary>A head that keeps still keeps its mesh.</summary>
    private void Bend(in Sheet sheet, in Bending bending)
    {
        if (bending == _bending)
        {
            return;
        }

        _bending = bending;
        for (int row = 0; row <= _rows; row++)
        {
            sheet.Row((float)row / _rows, _mesh.AsSpan(row * (_columns + 1), _columns + 1), bending.Tint);
        }
    }

    /// <summary>
    /// Skin from the eye's upper outline down to the lid's edge, which is the outline itself: it goes from the upper half of the eye to the lower one.
    /// </summary>
    private static void DrawLid(in Sheet sheet, in Eye eye, float closed, uint tint)
    {
        var skin = new Vector2(eye.SkinX, eye.SkinY);
        var line = new Vector2(eye.X, eye.Y + eye.HalfHeight);
        float bend = eye.HalfHeight * (1 - 2 * closed);
        bend = MathF.CopySign(Math.Max(Flattest, Math.Abs(bend)), bend);
        Span<Vertex> mesh = stackalloc Vertex[(LidSteps + 1) * LidLines];
        for (int step = 0; step <= LidSteps; step++)
        {
            (float up, float right) = MathF.SinCos(MathF.PI * step / LidSteps);
            var middle = new Vector2(eye.X, eye.Y);
            var edge = middle + new Vector2(right * eye.HalfWidth, -up * bend);
            var across = Vector2.Normalize(new Vector2(right * bend, -up * eye.HalfWidth));
            var rim = new Vector2(eye.HalfWidth, eye.HalfHeight) + new Vector2(eye.Edge + Softness);
            var now = mesh[(step * LidLines)..];
            now[0] = sheet.At(middle + (rim + new Vector2(Softness)) * new Vector2(right, -up), skin, 0);
            now[1] = sheet.At(middle + rim * new Vector2(right, -up), skin, tint);
            now[2] = sheet.At(edge, skin, tint);
            now[3] = sheet.At(edge + across * (eye.Edge + Softness / 2), line, 0);
            now[4] = sheet.At(edge + across * (eye.Edge - Softness / 2), line, tint);
            now[5] = sheet.At(edge - across * (eye.Edge - Softness / 2), line, tint);
            now[6] = sheet.At(edge - across * (eye.Edge + Softness / 2), line, 0);
        }

        // First all of the skin, or it would lie over the line beside it.
        DrawBand(sheet, mesh, 0, 2);
        DrawBand(sheet, mesh, 3, LidLines - 1);
    }

    private static void DrawBand(in Sheet sheet, ReadOnlySpan<Vertex> mesh, int from, int to)
    {
        for (int step = 0; step < LidSteps; step++)
        {
            var now = mesh[(step * LidLines)..];
            var next = now[LidLines..];
            for (int i = from; i < to; i++)
            {
                sheet.Shape(now[i], next[i], next[i + 1], now[i + 1]);
            }
        }
    }

    /// <summary>All that a bent mesh depends on.</summary>
    private readonly record struct Bending(Picture Picture, Rect Box, uint Tint, Vector2 Middle, int Moved);

    /// <summary>Where points of the picture lie on the screen and on the texture.</summary>
    private readonly ref struct Sheet(Pen pen, Picture picture, Rect box, HeadPart part)
    {
        public void Shape(in Vertex a, in Vertex b, in Vertex c, in Vertex d) => pen.Shape(picture.Page.Texture, a, b, c, d);

        /// <summary>A line of the grid over what the texture holds of the picture.</summary>
        public void Row(float down, Span<Vertex> row, uint tint)
        {
            var held = picture.Held;
            for (int i = 0; i < row.Length; i++)
            {
                var at = new Vector2(held.X + held.W * i / (row.Length - 1), 1 - held.Top + held.H * down) * part.Size;
                row[i] = At(at, at, tint);
            }
        }

        /// <summary>A point of the picture with the colour that another one has there.</summary>
        public Vertex At(Vector2 point, Vector2 colour, uint tint)
        {
            var held = picture.Held;
            var moved = point + (part._head.IsBent ? part._head.ShiftAt(part.Corner + point) : Vector2.Zero);
            return new Vertex(
                box.X + moved.X / picture.Width * box.W,
                box.Top - moved.Y / picture.Height * box.H,
                picture.U0 + (picture.U1 - picture.U0) * (colour.X / picture.Width - held.X) / held.W,
                picture.V0 + (picture.V1 - picture.V0) * (colour.Y / picture.Height - 1 + held.Top) / held.H,
                tint);
        }
    }
}
