/*
 * Translates up to two labels by what they show at that moment, without a stored key. The first
 * frame translates them once and then subscribes ChangeText, which runs again on language changes
 * until the component is destroyed.
 */
namespace Kavora.Client;

/// <summary>A text that follows each switch of the language after everything else has.</summary>
public class LanguageOnlyText(Node node) : Component(node)
{
    private const string DebugTag = "[LanguageOnlyText]";

    public Label? txText;
    public Label? tmpText;
    public bool bReplace;
    public bool bChangeFoneSize;
    public int iSize_EN;
    public int iSize_TW;

    public void ChangeText()
    {
        // A missing txText counts as success, so tmpText still gets its turn; a txText without a
        // key stops before it.
        if (Change(txText))
        {
            Change(tmpText);
        }
    }

    protected override void OnFirstFrame()
    {
        ChangeText();
        LanguageManager.AddListenerOnLanguageChanged(ChangeText);
    }

    protected override void OnDestroyed() => LanguageManager.RemoveListenerOnLanguageChanged(ChangeText);

    /// <summary>Puts a text into the current language; false for one without a key.</summary>
    private bool Change(Label? label)
    {
        if (!label.Exists())
        {
            return true;
        }

        // Localize gives back the shown text when it finds no key, so this branch goes on to the
        // size.
        if (bReplace)
        {
            label.Text = NumberedText.Localize(label.Text);
        }
        else if (LanguageManager.GetKey(label.Text) is { Length: > 0 } key)
        {
            label.Text = LanguageManager.GetText(key);
        }
        else
        {
            World.Log.Error(DebugTag + " key not found!", this);
            return false;
        }

        if (bChangeFoneSize)
        {
            label.Look = label.Look with { Size = LanguageManager.CurrentLanguage == Language.EN ? iSize_EN : iSize_TW };
        }

        return true;
    }
}
