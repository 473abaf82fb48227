/*
 * Puts the current picture on the object's own image after each step and, if asked, fits the
 * image's size and the object's pivot to it.
 */
namespace Kavora.Client;

public sealed class SpriteAnimation_Image(Node node) : SpriteAnimation_Base(node)
{
    private Image? _image;

    /// <summary>The image on the same object.</summary>
    public Image m_Image => _image ??= Node.OwnImage();

    public bool m_bSetNativeSize { get; set; }

    public override void ChangeSp()
    {
        // Has to come first, as Current reads the index that it moves.
        base.ChangeSp();
        m_Image.Picture = Current;
        if (m_bSetNativeSize)
        {
            m_Image.SetNativeSize();
            Node.Pivot = Current.Pivot;
        }
    }
}
