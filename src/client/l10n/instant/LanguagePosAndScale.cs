/*
 * Moves and scales another node to the values of the current language, once on the first frame and
 * again at each language change that LanguageManager reports. Position and scale have a flag each,
 * and one that is off is left untouched.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A place and a size for each language, following every switch.</summary>
public class LanguagePosAndScale(Node node) : Component(node)
{
    public Node? Object;
    public bool bChangePos;
    public Vector2 POS_EN;
    public Vector2 POS_TW;
    public bool bChangeScale;
    public Vector2 SCALE_EN = Vector2.One;
    public Vector2 SCALE_TW = Vector2.One;

    public void ChangePosAndScale()
    {
        if (!Object.Exists())
        {
            return;
        }

        // Each language other than TW takes the EN values.
        bool isChinese = LanguageManager.CurrentLanguage == Language.TW;
        if (bChangePos)
        {
            Object.LocalPosition = isChinese ? POS_TW : POS_EN;
        }

        if (bChangeScale)
        {
            Object.Scale = isChinese ? SCALE_TW : SCALE_EN;
        }
    }

    protected override void OnFirstFrame()
    {
        ChangePosAndScale();
        LanguageManager.AddListenerOnLanguageChanged(ChangePosAndScale);
    }

    /// <summary>
    /// Takes off the listener that OnFirstFrame added, so no later change calls into a destroyed
    /// object.
    /// </summary>
    protected override void OnDestroyed() => LanguageManager.RemoveListenerOnLanguageChanged(ChangePosAndScale);
}
