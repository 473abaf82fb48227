/*
 * Switches an image between two pictures that are already at hand, as a coroutine so that it fits
 * among the loading objects of a prefab. It has no wait in it, so it finishes in its first step.
 */
using System.Numerics;

namespace Kavora.Client;

public class LocalizedImageInstant(Node node) : LocalizedComponent(node)
{
    public Language m_Language;

    [Scene] public Image m_Image = null!;
    public bool m_NativeSize = true;
    public Picture? m_SpriteEn;
    public Picture? m_SpriteTw;
    public bool m_ChangePos;
    public Vector2 m_PosEn;
    public Vector2 m_PosTw;

    public override IEnumerator<Wait> WaitChangeLanguage(Language language)
    {
        if (language == m_Language)
        {
            yield break;
        }

        // An unset picture keeps the shown one, while size, position and m_Language still follow.
        m_Image.Picture = (language == Language.TW ? m_SpriteTw : m_SpriteEn) ?? m_Image.Picture;
        if (m_NativeSize)
        {
            m_Image.SetNativeSize();
        }

        if (m_ChangePos)
        {
            m_Image.Node.LocalPosition = language == Language.TW ? m_PosTw : m_PosEn;
        }

        m_Language = language;
    }
}
