namespace Kavora.Host;

public enum FillKind : byte
{
    FromLeft,
    FromRight,
    FromFoot,
    FromTop,
    Clockwise,
}

/// <summary>A picture over its object's rectangle: plain, cut in nine, or filled to a part.</summary>
public class Image : Visual
{
    public Image(Node node, Picture picture)
        : base(node) => Picture = picture;

    public Picture Picture { get; set; }

    /// <summary>Shown instead of the picture as long as it is set.</summary>
    public Picture? Override { get; set; }

    /// <summary>0 shows nothing, 1 the whole picture.</summary>
    public float Fill { get; set; } = 1;

    public FillKind FillFrom { get; set; }

    /// <summary>Size of the ends and corners that keep their form.</summary>
    public float CutScale { get; set; } = 1;

    /// <summary>How far a cut picture stands over its rectangle on each side; it scales with the cuts.</summary>
    public float Overhang { get; set; }

    /// <summary>Draws a whole, uncut picture in a form of its own, such as bent.</summary>
    public IPainter? Painter { get; set; }

    public void SetNativeSize() => Node.SizeDelta = new(Picture.Width, Picture.Height);

    public override void Draw(Pen pen)
    {
        var picture = Override ?? Picture;
        var box = Node.Reach;
        uint tint = pen.Tint(Color);
        bool isBar = picture.Cuts.Any && FillFrom == FillKind.FromLeft;
        if (Fill < 1 && !isBar)
        {
            DrawFilled(pen, picture, box, tint);
        }
        else if (picture.Cuts.Any)
        {
            DrawCut(pen, picture, isBar ? Filled(picture, box) : box, tint);
        }
        else if (Painter?.Draw(pen, picture, box, tint) != true)
        {
            pen.Quad(picture, box, tint);
        }
    }

    /// <summary>A cut picture that fills from the left keeps its ends, and is never narrower than they are.</summary>
    private Rect Filled(Picture p, in Rect box) =>
        Fill <= 0 ? default : box with { W = Math.Min(box.W, Math.Max(box.W * Fill, (p.Cuts.Left + p.Cuts.Right) * CutScale)) };

    private void DrawFilled(Pen pen, Picture p, in Rect box, uint tint)
    {
        float part = Math.Max(0, Fill);
        if (part == 0)
        {
            return;
        }

        if (FillFrom == FillKind.Clockwise)
        {
            DrawPie(pen, p, box, part, tint);
            return;
        }

        float wide = p.U1 - p.U0;
        float high = p.V1 - p.V0;
        int texture = p.Page.Texture;
        switch (FillFrom)
        {
            case FillKind.FromLeft:
                pen.Quad(texture, box.X, box.Y, box.X + box.W * part, box.Top, p.U0, p.V0, p.U0 + wide * part, p.V1, tint);
                break;
            case FillKind.FromRight:
                pen.Quad(texture, box.Right - box.W * part, box.Y, box.Right, box.Top, p.U1 - wide * part, p.V0, p.U1, p.V1, tint);
                break;
            case FillKind.FromFoot:
                pen.Quad(texture, box.X, box.Y, box.Right, box.Y + box.H * part, p.U0, p.V1 - high * part, p.U1, p.V1, tint);
                break;
            default:
                pen.Quad(texture, box.X, box.Top - box.H * part, box.Right, box.Top, p.U0, p.V0, p.U1, p.V0 + high * part, tint);
                break;
        }
    }

    private static void DrawPie(Pen pen, Picture p, in Rect box, float part, uint tint)
    {
        const int Steps = 32;
        float end = part * MathF.Tau;
        for (float from = 0; from < end; from += MathF.Tau / Steps)
        {
            float to = Math.Min(end, from + MathF.Tau / Steps);
            var middle = Corner(p, box, 0, 0, tint);
            var a = OnEdge(p, box, from, tint);
            var b = OnEdge(p, box, to, tint);
            pen.Shape(p.Page.Texture, middle, a, b, b);
        }
    }

    private static Vertex OnEdge(Picture p, in Rect box, float angle, uint tint)
    {
        (float x, float y) = MathF.SinCos(angle);
        float far = 1 / Math.Max(Math.Abs(x), Math.Abs(y));
        return Corner(p, box, x * far, y * far, tint);
    }

    private static Vertex Corner(Picture p, in Rect box, float x, float y, uint tint) => new(
        box.CenterX + x * box.W / 2,
        box.CenterY + y * box.H / 2,
        p.U0 + (p.U1 - p.U0) * (x + 1) / 2,
        p.V0 + (p.V1 - p.V0) * (1 - y) / 2,
        tint);

    private void DrawCut(Pen pen, Picture p, in Rect inner, uint tint)
    {
        // Neighbouring pieces share their corners to the last bit, so no hairline can open between them.
        var cuts = p.Cuts;
        float perU = (p.U1 - p.U0) / p.Width;
        float perV = (p.V1 - p.V0) / p.Height;
        float over = Overhang * CutScale;
        var box = new Rect(inner.X - over, inner.Y - over, inner.W + 2 * over, inner.H + 2 * over);
        float fitX = Fit(CutScale, (cuts.Left + cuts.Right) * CutScale, box.W);
        float fitY = Fit(CutScale, (cuts.Top + cuts.Bottom) * CutScale, box.H);
        ReadOnlySpan<float> x = [box.X, box.X + cuts.Left * fitX, box.Right - cuts.Right * fitX, box.Right];
        ReadOnlySpan<float> u = [p.U0, p.U0 + cuts.Left * perU, p.U1 - cuts.Right * perU, p.U1];
        ReadOnlySpan<float> y = [box.Top, box.Top - cuts.Top * fitY, box.Y + cuts.Bottom * fitY, box.Y];
        ReadOnlySpan<float> v = [p.V0, p.V0 + cuts.Top * perV, p.V1 - cuts.Bottom * perV, p.V1];
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                if (x[column + 1] > x[column] && y[row] > y[row + 1])
                {
                    pen.Quad(p.Page.Texture, x[column], y[row + 1], x[column + 1], y[row], u[column], v[row], u[column + 1], v[row + 1], tint);
                }
            }
        }
    }

    private static float Fit(float scale, float ends, float room) => ends > room && ends > 0 ? scale * room / ends : scale;
}
