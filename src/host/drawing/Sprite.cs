using System.Numerics;

namespace Kavora.Host;

/// <summary>A picture in the world, in its own size around its object's place.</summary>
public sealed class Sprite(Node node, Picture picture) : Visual(node)
{
    public Picture Picture { get; set; } = picture;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>Own rectangle in units of the world.</summary>
    public Rect Bounds
    {
        get
        {
            var size = new Vector2(Picture.Width, Picture.Height) / World.PixelsPerUnit;
            return new Rect(-size.X / 2, -size.Y / 2, size.X, size.Y);
        }
    }

    public override void Draw(Pen pen)
    {
        var box = Bounds;
        var p = Picture;
        (float u0, float u1) = FlipX ? (p.U1, p.U0) : (p.U0, p.U1);
        (float v0, float v1) = FlipY ? (p.V1, p.V0) : (p.V0, p.V1);
        pen.Quad(p.Page.Texture, box.X, box.Y, box.Right, box.Top, u0, v0, u1, v1, pen.Tint(Color));
    }

    public override bool Covers(float x, float y) => Bounds.Contains(x, y);
}
