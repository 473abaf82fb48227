namespace Kavora.Client;

/// <summary>The menu stays as long as this button is used.</summary>
internal sealed class KeepsMenuOpen(Node node, TopBarSystemPanelCloseCheck menu) : Component(node), IPointerDown, IPointerEnter, IPointerExit
{
    public void OnPointerDown(PointerEvent e) => menu.SoundDown();

    public void OnPointerEnter(PointerEvent e) => menu.SoundEnter();

    public void OnPointerExit(PointerEvent e) => menu.SoundExit();
}
