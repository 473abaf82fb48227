namespace Kavora.Client;

/// <summary>Follows each switch after everything else has.</summary>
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

    /// <summary>False for a text without a key.</summary>
    private bool Change(Label? label)
    {
        if (!label.Exists())
        {
            return true;
        }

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
