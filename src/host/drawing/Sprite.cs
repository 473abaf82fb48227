using System.Numerics;

namespace Kavora.Host;

/// <summary>A picture in the world, in its own size around its object's place.</summary>
public sealed class Sprite(Node node, Picture picture) : Visual(node)
{
    public Picture Picture { get; set; } = picture;

    /// <summary>While this says something, the word that is baked into the picture's plate gives way to it.</summary>
    public Label? Inscription
    {
        get;
        set
        {
            field = value;
            field?.Below = this;
        }
    }

    /// <summary>The picture passes so fast that it is seen smeared, and nobody can read what is written on it.</summary>
    public bool IsFast { get; set; }

    internal bool IsSmeared => IsFast && Picture.AtSpeed is not null;

    /// <summary>The picture as it is drawn now.</summary>
    public Picture Shown => Inscription is { Enabled: true, IsEmpty: false, Node.Active: true } ? Picture.Bare : Picture;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>How far the picture has run round inside its frame; 1 is the whole picture.</summary>
    public Vector2 Scroll { get; set; }

    /// <summary>Own rectangle in units of the world.</summary>
    public Rect Bounds => BoxOf(Picture);

    public override void Draw(Pen pen)
    {
        var p = IsSmeared ? Picture.AtSpeed! : Shown;
        var box = BoxOf(IsSmeared ? p : Picture);
        (float u0, float u1) = FlipX ? (p.U1, p.U0) : (p.U0, p.U1);
        (float v0, float v1) = FlipY ? (p.V1, p.V0) : (p.V0, p.V1);
        if (Scroll == Vector2.Zero)
        {
            pen.Quad(p.Page.Texture, box.X, box.Y, box.Right, box.Top, u0, v0, u1, v1, pen.Tint(Color));
            return;
        }

        DrawScrolled(pen, box, u0, v0, u1, v1);
    }

    public override bool Covers(float x, float y) => Bounds.Contains(x, y);

    private static Rect BoxOf(Picture picture)
    {
        var size = new Vector2(picture.Width, picture.Height) / World.PixelsPerUnit;
        return new Rect(-size.X / 2, -size.Y / 2, size.X, size.Y);
    }

    /// <summary>What runs out at one side comes in at the other: four pieces at the most.</summary>
    private void DrawScrolled(Pen pen, in Rect box, float u0, float v0, float u1, float v1)
    {
        float cutX = Scroll.X - MathF.Floor(Scroll.X);
        float cutY = Scroll.Y - MathF.Floor(Scroll.Y);
        ReadOnlySpan<float> x = [0, 1 - cutX, 1];
        ReadOnlySpan<float> y = [0, 1 - cutY, 1];
        uint tint = pen.Tint(Color);
        for (int row = 0; row < 2; row++)
        {
            for (int column = 0; column < 2; column++)
            {
                float u = column == 0 ? cutX : 0;
                float v = row == 0 ? cutY : 0;
                float wide = x[column + 1] - x[column];
                float high = y[row + 1] - y[row];
                if (wide > 0 && high > 0)
                {
                    pen.Quad(Picture.Page.Texture, box.X + box.W * x[column], box.Top - box.H * y[row + 1], box.X + box.W * x[column + 1], box.Top - box.H * y[row], u0 + (u1 - u0) * u, v0 + (v1 - v0) * v, u0 + (u1 - u0) * (u + wide), v0 + (v1 - v0) * (v + high), tint);
                }
            }
        }
    }
}
