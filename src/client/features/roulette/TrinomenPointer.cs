/*
 * Swaps a pointer between its grey and its coloured picture and records which one counts. Both
 * setters go through Show, so picture and IsUpgraded change together; a new pointer starts grey
 * and not upgraded. TrinomenRoulette reads the flag when its wheel stops.
 */
namespace Kavora.Client;

/// <summary>A wheel's pointer; a grey one does not count.</summary>
public sealed class TrinomenPointer : Component
{
    public Image m_SpriteRendererPointer;
    public Picture m_GreyPointerSprite;
    public Picture m_ColoredPointerSprite;

    public TrinomenPointer(Node node)
        : base(node)
    {
        m_GreyPointerSprite = World.Art["kit/wheel-pointer-grey"];
        m_ColoredPointerSprite = World.Art["kit/wheel-pointer"];
        m_SpriteRendererPointer = new Image(node, m_GreyPointerSprite);
    }

    public bool IsUpgraded { get; private set; }

    public void SetGrey() => Show(m_GreyPointerSprite, false);

    public void SetColored() => Show(m_ColoredPointerSprite, true);

    private void Show(Picture picture, bool isUpgraded)
    {
        m_SpriteRendererPointer.Picture = picture;
        IsUpgraded = isUpgraded;
    }
}
