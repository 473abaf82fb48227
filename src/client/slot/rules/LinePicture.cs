namespace Kavora.Client;

/// <summary>The cells of the reels in small, with those of one pay line lit.</summary>
/// <param name="line">Its row on each reel, from the top.</param>
/// <param name="unlit">The colour of the others.</param>
public sealed class LinePicture(Node node, int[] line, int rows, Color unlit) : Visual(node)
{
    private const float Gap = 2;

    private static readonly Color Lit = Color.Hex(0xFFD84A);
    private static readonly Color Ground = Color.Hex(0x1B0B3A);

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        var white = World.Art.White;
        float cell = box.W / line.Length;
        pen.Quad(white, new Rect(box.X - Gap, box.Y - Gap, box.W + 2 * Gap, box.H + 2 * Gap), pen.Tint(Ground));
        for (int reel = 0; reel < line.Length; reel++)
        {
            for (int row = 0; row < rows; row++)
            {
                var place = new Rect(box.X + reel * cell + Gap / 2, box.Top - (row + 1) * cell + Gap / 2, cell - Gap, cell - Gap);
                pen.Quad(white, place, pen.Tint(line[reel] == row ? Lit : unlit));
            }
        }
    }
}
