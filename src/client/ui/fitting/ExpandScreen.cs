namespace Kavora.Client;

/// <summary>Grows or shrinks a picture, without changing its form, until it covers the canvas.</summary>
public class ExpandScreen(Node node) : Component(node)
{
    public Node rectTransform = node;
    public bool changeSizeDeltaInsteadOfScale;

    public void FindAllReference() => rectTransform = Node;

    protected override void OnCreated()
    {
        var size = rectTransform.Size * rectTransform.Scale;
        var ratio = ScreenFit.Canvas / size;
        float factor = Math.Max(ratio.X, ratio.Y);
        if (changeSizeDeltaInsteadOfScale)
        {
            rectTransform.SizeDelta *= factor;
        }
        else
        {
            rectTransform.Scale *= factor;
        }
    }
}
