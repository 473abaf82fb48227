namespace Kavora.Host;

/// <summary>Root of an interface tree; it takes the size of the screen's design form and follows when the screen turns.</summary>
public sealed class Canvas : Component
{
    public Canvas(Node node)
        : base(node)
    {
        node.IsCanvas = true;
        Fit();
    }

    protected internal override void OnResized() => Fit();

    private void Fit() => Node.SizeDelta = World.Screen.Size;
}
