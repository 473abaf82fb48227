namespace Kavora.Client;

/// <summary>The picture of a missing stamp, as it looks at night.</summary>
public sealed class StampShade(Node node, Image day) : Image(node, day.Picture)
{
    private static readonly Color Night = Color.Hex(0x6A58B8);

    /// <summary>An image that waits for its picture has no colour yet.</summary>
    public override void Draw(Pen pen)
    {
        if (day.Color.A > 0)
        {
            pen.Quad(day.Picture, Node.Box, pen.Tint(Night));
        }
    }
}
