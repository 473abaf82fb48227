/*
 * Adds letter and line spacing to the styling that the base class applies on a language switch.
 */
namespace Kavora.Client;

/// <summary>A text with tags, whose letters and lines can stand closer in one language than in the other.</summary>
public class LocalizedTextMeshProUGUI(Node node) : LocalizedLabel(node)
{
    public bool bChangeCharacterSpacing;
    public float fCharacterSpacing_EN;
    public float fCharacterSpacing_TW;
    public bool bChangeLineSpacing;
    public float fLineSpacing_EN;
    public float fLineSpacing_TW;

    protected override string DebugTag => "[LocalizedTextMeshProUGUI]";

    /// <summary>
    /// An empty label without a key passes the base's check for empty text; with bReplace set it
    /// stays empty and counts as changed.
    /// </summary>
    protected override bool MayBeEmpty => true;

    protected override void Style(Language language)
    {
        // Returning before the base call leaves the font size alone too, not just the spacing.
        if (bNoChangeText)
        {
            return;
        }

        base.Style(language);
        if (bChangeCharacterSpacing)
        {
            text.Spacing = Of(language, fCharacterSpacing_EN, fCharacterSpacing_TW);
        }

        if (bChangeLineSpacing)
        {
            text.LineSpacing = Of(language, fLineSpacing_EN, fLineSpacing_TW);
        }
    }
}
