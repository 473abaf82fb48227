/*
 * Stacks whole slats over the node's box in the dress's enamel, then sets one rivet on each,
 * toward the outer edge.
 */
namespace Kavora.Client;

/// <summary>Riveted slats that go up.</summary>
internal sealed class Shutter(Node node, GateDress dress, int side) : Visual(node)
{
    private const float SlatHeight = 52;
    private const float RivetSize = 20;

    /// <summary>How far the rivets are from the outer edge, as a part of the width.</summary>
    private const float RivetsAt = .28f;

    private readonly Picture _slat = dress.Piece("slat");
    private readonly Picture _rivet = dress.Piece("stud");

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        // A height of 400 gives 7.69, so 8 slats of 50.
        int slats = (int)MathF.Round(box.H / SlatHeight);
        float height = box.H / slats;
        // In a box 300 wide this is 84 from the left for side 0, else 216.
        float rivets = box.X + box.W * (side == 0 ? RivetsAt : 1 - RivetsAt);
        uint tint = pen.Tint(dress.Enamel);
        for (int i = 0; i < slats; i++)
        {
            pen.Quad(_slat, new Rect(box.X, box.Y + i * height, box.W, height), tint);
        }

        // A second loop keeps the quads of one picture together, for fewer draw commands.
        for (int i = 0; i < slats; i++)
        {
            pen.Quad(_rivet, new Rect(rivets - RivetSize / 2, box.Y + (i + .54f) * height - RivetSize / 2, RivetSize, RivetSize), pen.Tint(Color.White));
        }
    }
}
