namespace Kavora.Client;

/// <summary>Tells when the finger goes down on its object and when it leaves it.</summary>
internal sealed class PressWatch(Node node, Action<bool> told) : Component(node), IPointerDown, IPointerUp
{
    public void OnPointerDown(PointerEvent e) => told(true);

    public void OnPointerUp(PointerEvent e) => told(false);
}
