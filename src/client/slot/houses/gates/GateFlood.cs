namespace Kavora.Client;

/// <summary>Light that fills one half of a doorway. It is white in the middle of the whole and has the colour of the lamps at the edges.</summary>
internal sealed class GateFlood(Node node, GateDress dress, int side) : Image(node, node.World.Art.White)
{
    private const float Whitened = .75f;

    public override void Draw(Pen pen)
    {
        Color = dress.LightAt(Node.Fade);
        var box = Node.Box;
        var (inner, outer) = side == 0 ? (box.Right, box.X) : (box.X, box.Right);
        var (u, v) = ((Picture.U0 + Picture.U1) / 2, (Picture.V0 + Picture.V1) / 2);
        uint rim = pen.Tint(Color);
        uint core = pen.Tint(Color.Toward(Color.White, Whitened * Node.Fade));
        Fill(box.Top);
        Fill(box.Y);

        void Fill(float end) => pen.Shape(
            Picture.Page.Texture,
            new Vertex(outer, box.CenterY, u, v, rim),
            new Vertex(inner, box.CenterY, u, v, core),
            new Vertex(inner, end, u, v, rim),
            new Vertex(outer, end, u, v, rim));
    }
}
