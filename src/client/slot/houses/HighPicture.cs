using System.Numerics;

namespace Kavora.Client;

/// <summary>In a tall upright window the picture behind a feature grows from its foot until it reaches the upper edge.</summary>
/// <param name="node">The picture's.</param>
/// <param name="keepsWidth">The picture stretches: what it shows belongs to the reels before it.</param>
internal sealed class HighPicture(Node node, bool keepsWidth) : IPainter
{
    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        var screen = node.World.Screen;
        if (!screen.Upright || screen.Beyond.Y == 0)
        {
            return false;
        }

        float top = node.ToLocal(new Vector2(0, (screen.Size.Y / 2 + screen.Beyond.Y) / World.PixelsPerUnit)).Y;
        float higher = Math.Max(1, (top - box.Y) / box.H);
        float wider = keepsWidth ? 1 : higher;
        pen.Quad(picture, new(box.X - (wider - 1) / 2 * box.W, box.Y, wider * box.W, higher * box.H), tint);
        return true;
    }
}
