using System.Numerics;

namespace Kavora.Client;

/// <summary>Gives a popup its scale for the form of the screen.</summary>
public class PopupScaleController(Node node) : Component(node)
{
    public Node rectTransform = node;
    public Vector2 landscapeScale = Vector2.One;
    public Vector2 portraitScale = Vector2.One;

    public void FindAllReference() => rectTransform = Node;

    protected override void OnFirstFrame() => rectTransform.Scale = GameTool.IsPortrait ? portraitScale : landscapeScale;
}
