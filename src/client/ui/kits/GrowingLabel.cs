namespace Kavora.Client;

/// <summary>Its letters grow with the piece that it stands on.</summary>
public sealed class GrowingLabel(Node node, TextLook look, float height) : Label(node, look)
{
    private readonly float _part = look.Size / height;
    private readonly float _edge = look.Edge / height;

    public override void Draw(Pen pen)
    {
        float height = Node.Parent!.Size.Y;
        float size = height * _part;
        if (Math.Abs(size - Look.Size) > .01f)
        {
            Look = Look with { Size = size, Edge = _edge < 0 ? -1 : height * _edge };
        }

        base.Draw(pen);
    }
}
