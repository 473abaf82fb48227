namespace Kavora.Client;

/// <summary>Sweeps over a button, whatever picture that shows.</summary>
public class StreamerAnimaCtrl_Button(Node node) : StreamerAnimaBase(node)
{
    protected override Visual FindPicture() => mainImage ??= Node.OwnImage();
}
