/*
 * Moves and scales a node to the values of a given language and remembers that language, so that a
 * repeated call does nothing. Languages other than TW take the EN values.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A place and a size for each language, taken when the object starts and when its template is switched.</summary>
public class LanguageRectTransformPos(Node node) : Component(node), IInstantLocalizedObject
{
    public Node? rtObject;
    public bool bChangePos;
    public Vector2 POS_EN;
    public Vector2 POS_TW;
    public bool bChangeScale;
    public Vector2 SCALE_EN = Vector2.One;
    public Vector2 SCALE_TW = Vector2.One;

    private Language _currentLanguage;

    public void ChangeLanguage(Language language)
    {
        // With both flags off it returns before the language is recorded, so a call after a flag
        // is turned on still applies the values.
        if (language == _currentLanguage || !rtObject.Exists() || !bChangePos && !bChangeScale)
        {
            return;
        }

        if (bChangePos)
        {
            rtObject.Position = language == Language.TW ? POS_TW : POS_EN;
        }

        if (bChangeScale)
        {
            rtObject.Scale = language == Language.TW ? SCALE_TW : SCALE_EN;
        }

        _currentLanguage = language;
    }

    protected override void OnFirstFrame() => ChangeLanguage(LanguageManager.CurrentLanguage);
}
