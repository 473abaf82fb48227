/*
 * Draws bulbs round the inside of the node's box. The blink is worked out from the world's clock
 * on each draw, so no phase is stored, and Fast only shortens how long each set stays bright.
 */
using Kavora.Host;

namespace Kavora.Client;

/// <summary>Bulbs along the middle of a frame's border. Two sets blink in turn: slowly at rest, fast in a win.</summary>
public sealed class FrameLights(Node node, Color accent, float border) : Visual(node)
{
    private const float Step = 40;
    private const float Bulb = 16;
    private const float SlowBlink = 1.2f;
    private const float FastBlink = .16f;

    private readonly Picture _bulb = node.World.Art["slot-kit/reel-light"];

    public bool Fast { get; set; }

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        float inset = border * .625f;
        float size = Bulb * border / 16;
        // At rest, 3 s / 1.2 s is 2.5, which leaves .5 after % 2, so the first set is bright.
        bool first = World.Time / (Fast ? FastBlink : SlowBlink) % 2 < 1;
        uint bright = pen.Tint(Color);
        uint tinted = pen.Tint(accent);
        // Whole steps only: 880 wide with an inset of 10 gives 21 bulbs.
        int across = (int)((box.W - 2 * inset) / Step);
        for (int i = 1; i <= across; i++)
        {
            float x = box.X + inset - 1 + i * Step;
            uint tint = i % 2 == 1 == first ? bright : tinted;
            Put(pen, x, box.Top - inset, size, tint);
            Put(pen, x, box.Y + inset, size, tint);
        }

        int down = (int)((box.H - 2 * inset) / Step);
        for (int i = 1; i <= down; i++)
        {
            float y = box.Top - inset - i * Step;
            // The parity is the reverse of the rows', so the bulbs next to the upper left corner
            // differ.
            uint tint = i % 2 == 0 == first ? bright : tinted;
            Put(pen, box.X + inset, y, size, tint);
            Put(pen, box.Right - inset, y, size, tint);
        }
    }

    private void Put(Pen pen, float x, float y, float size, uint tint) => pen.Quad(_bulb, new Rect(x - size / 2, y - size / 2, size, size), tint);
}
