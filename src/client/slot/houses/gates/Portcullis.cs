/*
 * Tiles the node's box with one mesh picture, stretched or squeezed so that whole meshes fill it
 * exactly.
 */
namespace Kavora.Client;

/// <summary>Bars that go up; what lies behind is seen through their meshes.</summary>
internal sealed class Portcullis(Node node, GateDress dress) : Visual(node)
{
    private const float MeshWidth = 112;
    private const float MeshHeight = 104;

    private readonly Picture _mesh = dress.Piece("bars");

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        // A width of 400 gives 3.57, so 4 columns of 100; less than half a mesh gives none, and
        // nothing is drawn.
        var (columns, rows) = ((int)MathF.Round(box.W / MeshWidth), (int)MathF.Round(box.H / MeshHeight));
        var (width, height) = (box.W / columns, box.H / rows);
        uint tint = pen.Tint(Color.White);
        for (int i = 0; i < columns * rows; i++)
        {
            pen.Quad(_mesh, new Rect(box.X + i % columns * width, box.Y + i / columns * height, width, height), tint);
        }
    }
}
