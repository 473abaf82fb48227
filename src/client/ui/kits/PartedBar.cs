namespace Kavora.Client;

/// <summary>A longer window parts the picture of a bar in its middle, where it is plain. Its halves go with the window's sides.</summary>
public sealed class PartedBar(World world) : IPainter
{
    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        float beyond = world.Screen.Beyond.X;
        if (beyond == 0)
        {
            return false;
        }

        var held = picture.Held;
        float left = box.X + held.X * box.W;
        float right = left + held.W * box.W;
        float middle = (left + right) / 2;
        float foot = box.Y + held.Y * box.H;
        float head = foot + held.H * box.H;
        float u = (picture.U0 + picture.U1) / 2;
        Part(left - beyond, middle - beyond, picture.U0, u);
        Part(middle - beyond, middle + beyond, u, u);
        Part(middle + beyond, right + beyond, u, picture.U1);
        return true;

        void Part(float from, float to, float u0, float u1) =>
            pen.Quad(picture.Page.Texture, from, foot, to, head, u0, picture.V0, u1, picture.V1, tint);
    }
}
