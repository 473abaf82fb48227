namespace Kavora.Client;

/// <summary>A picture on a door. While that turns, its free edge is nearer to the player and larger.</summary>
internal sealed class DoorPiece(Node node, Picture picture, Node door) : Image(node, picture)
{
    /// <summary>How much higher a door's free edge is when it points at the player.</summary>
    private const float Nearest = .34f;

    public override void Draw(Pen pen)
    {
        float turned = MathF.Sqrt(Math.Max(0, 1 - door.Stretch.X * door.Stretch.X));
        pen.Swing(Node.ToLocal(door.WorldPosition), Nearest * turned / door.Size.X);
        base.Draw(pen);
    }
}
