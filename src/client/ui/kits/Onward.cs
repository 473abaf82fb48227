namespace Kavora.Client;

/// <summary>Where the window shows more than the design form, a picture as long as that goes on in the colours of its edges.</summary>
/// <param name="below">In a squarer window also below it, there into the dark.</param>
/// <param name="beside">In a longer one also on both sides.</param>
/// <param name="rows">The picture itself goes on below, in rows that are at most so far apart, each before the last one.</param>
/// <param name="turned">To both sides the picture itself goes on, mirrored, so that nothing it shows ends at its edge.</param>
public sealed class Onward(World world, bool below = false, bool beside = true, float rows = 0, bool turned = false) : IPainter
{
    /// <summary>The very last lines of a picture may be half transparent.</summary>
    private const float LastLines = .03f;

    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        var beyond = world.Screen.Beyond;
        if (!(beyond.X > 0 && beside || beyond.Y > 0 && below))
        {
            return false;
        }

        var held = picture.Held;
        float left = box.X + held.X * box.W;
        float right = left + held.W * box.W;
        float foot = box.Y + held.Y * box.H;
        float head = foot + held.H * box.H;
        float lines = (picture.V1 - picture.V0) * LastLines;
        pen.Quad(picture, box, tint);
        if (beyond.X > 0 && turned)
        {
            Turn(-1, box.X, left - box.X, picture.U0);
            Turn(1, box.Right, box.Right - right, picture.U1);
            return true;
        }

        if (beyond.X > 0)
        {
            GoOn(new(left - beyond.X, foot, beyond.X, head - foot), picture.U0, picture.V0, picture.U0, picture.V1, tint);
            GoOn(new(right, foot, beyond.X, head - foot), picture.U1, picture.V0, picture.U1, picture.V1, tint);
            return true;
        }

        if (rows > 0)
        {
            float count = MathF.Ceiling(beyond.Y / rows);
            for (int row = 1; row <= count; row++)
            {
                pen.Quad(picture, new(box.X, box.Y - row * beyond.Y / count, box.W, box.H), Darker(tint, 1 - .6f * row / (count + 1)));
            }
        }
        else
        {
            uint dark = tint & 0xFF000000 | tint >> 1 & 0x7F7F7F;
            GoOn(new(left, foot + 1 - beyond.Y, right - left, beyond.Y), picture.U0, picture.V1 - lines, picture.U1, picture.V1 - lines, dark);
        }

        return true;

        // What it holds may begin within its box.
        void Turn(int way, float edge, float gap, float u)
        {
            float wide = MathF.Max(0, beyond.X - gap);
            float end = u - way * wide * (picture.U1 - picture.U0) / (right - left);
            float from = edge + way * gap;
            pen.Quad(picture.Page.Texture, from, foot, from + way * wide, head, u, picture.V0, end, picture.V1, tint);
        }

        void GoOn(in Rect to, float u0, float v0, float u1, float v1, uint end) => pen.Shape(
            picture.Page.Texture,
            new(to.X, to.Top, u0, v0, tint),
            new(to.Right, to.Top, u1, v0, tint),
            new(to.Right, to.Y, u1, v1, end),
            new(to.X, to.Y, u0, v1, end));
    }

    private static uint Darker(uint tint, float light)
    {
        uint part = (uint)(light * 256);
        return tint & 0xFF000000 | ((tint & 0xFF00FF) * part >> 8) & 0xFF00FF | ((tint & 0xFF00) * part >> 8) & 0xFF00;
    }
}
