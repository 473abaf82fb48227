/*
 * Draws an additive highlight from a child node laid over the picture or text. Offset alone
 * decides where the band is; Pass moves it with a tween, and other code may set it directly. Draw
 * turns it into a middle, then either draws the text again within a fading strip or draws two
 * slanted halves from the picture's own texture.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A bright band over a picture or a text; it shows only where they do. An offset of 0 puts it in the middle, 1 a whole width away.</summary>
public sealed class ShineBand : Visual
{
    private const float HalfWidth = .16f;
    private const float Lean = .2f;

    private readonly Visual _over;

    public ShineBand(Visual over)
        : base(new Node(over.Node, "shine").Fill())
    {
        _over = over;
        Node.Pivot = over.Node.Pivot;
        Blend = Blend.Add;
        Color = Color.White.Fade(.8f);
    }

    public Vector2 Offset { get; set; }

    /// <summary>Lets the band run over the picture once.</summary>
    public void Pass(float seconds = .9f)
    {
        // Two tweens would both write Offset, so the one before must go first.
        World.Tweens.Kill(this);
        // The middle runs from -0.4 to 1.4. Half width and lean reach 0.36 to each side, so the
        // band is outside the picture at both ends.
        Offset = new Vector2(.9f, 0);
        World.Tweens.To(() => Offset, value => Offset = value, new Vector2(-.9f, 0), seconds, this).Eased(Ease.InOutSine);
    }

    public override void Draw(Pen pen)
    {
        float middle = .5f - Offset.X - Offset.Y;
        if (_over is Label { Destroyed: false } text)
        {
            var all = Node.Box;
            // The strip reaches a box height above and below the box.
            pen.FadeWithin(new Rect(all.X + all.W * (middle - HalfWidth), all.Y - all.H, all.W * 2 * HalfWidth, all.H * 3), new Vector2(.5f, 0));
            text.Draw(pen);
        }
        else if (Find() is var (picture, box))
        {
            // Light rises from 0 to 1 up to the middle, and the second half falls back to 0.
            DrawHalf(pen, picture, box, middle - HalfWidth, middle, 0, 1);
            DrawHalf(pen, picture, box, middle, middle + HalfWidth, 1, 0);
        }
    }

    private (Picture Picture, Rect Box)? Find() => _over switch
    {
        Image image when image.Exists() => (image.Override ?? image.Picture, Node.Box),
        Sprite sprite when sprite.Exists() => (sprite.Picture, sprite.Bounds),
        _ => null,
    };

    private void DrawHalf(Pen pen, Picture picture, in Rect box, float from, float to, float lightFrom, float lightTo)
    {
        uint near = pen.Tint(Color.Fade(lightFrom));
        uint far = pen.Tint(Color.Fade(lightTo));
        pen.Shape(
            picture.Page.Texture,
            At(picture, box, from + Lean, 1, near),
            At(picture, box, to + Lean, 1, far),
            At(picture, box, to - Lean, 0, far),
            At(picture, box, from - Lean, 0, near));
    }

    private static Vertex At(Picture picture, in Rect box, float x, float y, uint tint)
    {
        // Clamped before both position and texture use it: a corner at 1.1 moves to the edge, and
        // the picture's pixels stay in line with those beneath.
        x = Math.Clamp(x, 0, 1);
        return new Vertex(box.X + box.W * x, box.Y + box.H * y, picture.U0 + (picture.U1 - picture.U0) * x, picture.V1 + (picture.V0 - picture.V1) * y, tint);
    }
}
