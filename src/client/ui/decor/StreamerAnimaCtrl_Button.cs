namespace Kavora.Client;

/// <summary>The same over a button, whatever picture the button shows.</summary>
public class StreamerAnimaCtrl_Button(Node node) : StreamerAnimaBase(node)
{
    protected override Visual FindPicture() => mainImage ??= Node.OwnImage();
}
