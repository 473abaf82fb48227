namespace Kavora.Client;

/// <summary>An image that keeps the proportions of its picture, whichever is put on it.</summary>
public sealed class FittedImage(Node node, Picture picture) : Image(node, picture)
{
    public override void Draw(Pen pen)
    {
        var picture = Override ?? Picture;
        var box = Node.Box;
        float scale = Math.Min(box.W / picture.Width, box.H / picture.Height);
        float width = picture.Width * scale;
        float height = picture.Height * scale;
        pen.Quad(picture, new Rect(box.CenterX - width / 2, box.CenterY - height / 2, width, height), pen.Tint(Color));
    }
}
