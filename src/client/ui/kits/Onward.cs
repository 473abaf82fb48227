namespace Kavora.Client;

/// <summary>
/// Where the window shows more than the design form, a picture as long as that goes on: to the sides in the colours of its ends, above and below
/// as its own edge mirrored, so that a pattern stays one.
/// </summary>
public sealed class Onward(World world, bool above = false, bool below = false) : IPainter
{
    /// <summary>So much of the picture is mirrored; its very last lines may be half transparent.</summary>
    private const float Mirrored = .3f;
    private const float LastLines = .03f;

    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        var beyond = world.Screen.Beyond;
        if (beyond.X == 0 && (beyond.Y == 0 || !above && !below))
        {
            return false;
        }

        var held = picture.Held;
        float left = box.X + held.X * box.W;
        float right = left + held.W * box.W;
        float foot = box.Y + held.Y * box.H;
        float head = foot + held.H * box.H;
        pen.Quad(picture, box, tint);
        if (beyond.X > 0)
        {
            Put(left - beyond.X, foot, left, head, picture.U0, picture.V0, picture.U0, picture.V1);
            Put(right, foot, right + beyond.X, head, picture.U1, picture.V0, picture.U1, picture.V1);
            return true;
        }

        float high = picture.V1 - picture.V0;
        if (above)
        {
            Mirror(head, head + beyond.Y, picture.V0 + LastLines * high, picture.V0 + Mirrored * high);
        }

        if (below)
        {
            Mirror(foot, foot - beyond.Y, picture.V1 - LastLines * high, picture.V1 - Mirrored * high);
        }

        return true;

        void Mirror(float from, float end, float edge, float inner)
        {
            float step = MathF.Sign(end - from) * (Mirrored - LastLines) * (head - foot);
            for (float y = from - MathF.Sign(step); (end - y) * step > 0; y += step)
            {
                Put(left, y + step, right, y, picture.U0, edge, picture.U1, inner);
                (edge, inner) = (inner, edge);
            }
        }

        void Put(float x0, float y0, float x1, float y1, float u0, float v0, float u1, float v1) =>
            pen.Quad(picture.Page.Texture, x0, y0, x1, y1, u0, v0, u1, v1, tint);
    }
}
