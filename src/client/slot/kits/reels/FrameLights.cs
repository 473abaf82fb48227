/*
 * Draws bulbs at fixed steps along all four sides of the node's box, in two colours that swap as
 * time passes. OnAnimate advances one running blink count, and Draw takes from it which set is
 * bright. Bulb size and inset follow Border, which ReelKit.AddFrame sets for each form of the
 * screen.
 */
namespace Kavora.Client;

/// <summary>Bulbs along the middle of a frame's border. Two sets blink in turn: slowly at rest, fast in a win.</summary>
public sealed class FrameLights(Node node, Color accent) : Visual(node)
{
    private const float Step = 40;
    private const float Bulb = 12;
    private const float FromCorner = 40;
    private const float SlowBlink = 1.2f;
    private const float FastBlink = .16f;

    private static readonly Color Cream = Color.Hex(0xFFF3B0);

    private readonly Picture _bulb = node.World.Art["slot-kit/reel-light"];
    private float _blinks;

    /// <summary>Width of the frame's border.</summary>
    public float Border { get; set; } = 16;

    public bool Fast { get; set; }

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        float inset = Border * .625f;
        float size = Bulb * Border / 16;
        bool first = _blinks % 2 < 1;
        uint bright = pen.Tint(Cream * Color);
        uint tinted = pen.Tint(accent * Color);
        // Keeps more than half of FromCorner free at the far end: a box 400 wide has bulbs from 40
        // to 360.
        float end = box.W - FromCorner / 2;
        for (float x = FromCorner; x < end; x += Step)
        {
            uint tint = (int)(x / Step) % 2 == 1 == first ? bright : tinted;
            Put(pen, box.X + x, box.Top - inset, size, tint);
            Put(pen, box.X + x, box.Y + inset, size, tint);
        }

        end = box.H - FromCorner / 2;
        for (float y = FromCorner; y < end; y += Step)
        {
            // Even steps are bright here while odd ones are along the top, so the two bulbs
            // nearest the upper left corner differ.
            uint tint = (int)(y / Step) % 2 == 0 == first ? bright : tinted;
            Put(pen, box.X + inset, box.Top - y, size, tint);
            Put(pen, box.Right - inset, box.Top - y, size, tint);
        }
    }

    /// <summary>
    /// Adding up parts of a phase lets Fast change the pace without a jump in the blinking.
    /// </summary>
    protected override void OnAnimate() => _blinks += World.Delta / (Fast ? FastBlink : SlowBlink);

    private void Put(Pen pen, float x, float y, float size, uint tint) => pen.Quad(_bulb, new Rect(x - size / 2, y - size / 2, size, size), tint);
}
