namespace Kavora.Client;

/// <summary>Gives a rectangle the size of the whole canvas, whatever its scale and its anchors.</summary>
public class FillScreen(Node node) : Component(node)
{
    public Node rectTransform = node;

    public void FindAllReference() => rectTransform = Node;

    protected override void OnCreated() => rectTransform.SizeDelta += ScreenFit.Canvas / rectTransform.Scale - rectTransform.Size;
}
