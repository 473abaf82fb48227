namespace Kavora.Client;

/// <summary>Where the window shows more than the design form, a picture as long as that goes on in the colours of its ends.</summary>
/// <param name="down">Also below it, in those of its foot.</param>
public sealed class Onward(World world, bool down = false) : IPainter
{
    /// <summary>The very last lines of a picture may be half transparent.</summary>
    private const float LastLines = .03f;

    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        var beyond = world.Screen.Beyond;
        if (beyond.X == 0 && (beyond.Y == 0 || !down))
        {
            return false;
        }

        var held = picture.Held;
        float left = box.X + held.X * box.W;
        float right = left + held.W * box.W;
        float foot = box.Y + held.Y * box.H;
        pen.Quad(picture, box, tint);
        if (beyond.X > 0)
        {
            float top = foot + held.H * box.H;
            Put(left - beyond.X, foot, left, top, picture.U0, picture.V0, picture.U0, picture.V1);
            Put(right, foot, right + beyond.X, top, picture.U1, picture.V0, picture.U1, picture.V1);
        }
        else
        {
            float line = picture.V1 - (picture.V1 - picture.V0) * LastLines;
            Put(left, foot - beyond.Y, right, foot + 1, picture.U0, line, picture.U1, line);
        }

        return true;

        void Put(float x0, float y0, float x1, float y1, float u0, float v0, float u1, float v1) =>
            pen.Quad(picture.Page.Texture, x0, y0, x1, y1, u0, v0, u1, v1, tint);
    }
}
