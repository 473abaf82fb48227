namespace Kavora.Client;

/// <summary>Tells when the pointer goes down on its object.</summary>
public sealed class TouchCall(Node node, Action touched) : Component(node), IPointerDown
{
    public void OnPointerDown(PointerEvent e) => touched();
}
