namespace Kavora.Client;

/// <summary>
/// Keeps a label in the current language: by its key, or else by looking for the key of what it shows. Letters need no exchange of
/// fonts, since every label can show all languages.
/// </summary>
public abstract class LocalizedLabel(Node node) : Component(node), ILocalizedObject
{
    [Scene] public Label text = null!;

    /// <summary>The text's key. Without one, the shown text must be a text of the table.</summary>
    public string strKey = "";
    public string[] strArguments = [];

    /// <summary>The text carries a number that changes.</summary>
    public bool bReplace;

    /// <summary>The text is a time; only what stands in its place is translated.</summary>
    public bool bReplaceTimer;

    /// <summary>The text belongs to a mission: its number has no letter, and its times are left alone.</summary>
    public bool bIsMission;
    public bool bNoChangeText;
    public bool bChangeFoneSize;
    public int iSize_EN;
    public int iSize_TW;

    private readonly Language _builtIn = LanguageManager.CurrentLanguage;
    private Language _currentLanguage;

    protected abstract string DebugTag { get; }

    /// <summary>Ends of texts that stand where a time has run out.</summary>
    protected virtual string[] EndsOfTimers => ["DAYS", "天"];

    protected virtual bool KeyWinsOverNumber => true;

    protected virtual bool MayBeEmpty => false;

    protected virtual string NoKeyError => " Text key not found!";

    /// <summary>Fills the key's text and keeps the arguments for later switches.</summary>
    public void SetFormatText(string[] newStrArguments)
    {
        text.Text = LanguageManager.GetText(strKey, newStrArguments);
        strArguments = newStrArguments;
    }

    public string GetFormatText(string keyToFormatText, string value) => LanguageManager.GetText(keyToFormatText, value);

    public void FindAllReference() => text = Node.OwnLabel();

    public virtual string GetChangeText(string oriText) => NumberedText.Localize(oriText, keepsUnit: !bIsMission);

    public IEnumerator<Wait> WaitChangeLanguage(Language language)
    {
        if (_currentLanguage == language)
        {
            yield break;
        }

        Place(language);
        try
        {
            if (text.Exists() && (bNoChangeText || ChangeText()))
            {
                Style(language);
                _currentLanguage = language;
            }
        }
        catch (Exception error)
        {
            World.Log.Error($"{DebugTag} Error Changing Text: {error}", this);
        }
    }

    protected static T Of<T>(Language language, T english, T chinese) => language == Language.TW ? chinese : english;

    /// <summary>What was hidden since it was built may have missed a switch.</summary>
    protected override void OnCreated()
    {
        LanguageManager.AddLocalizedObject(this);
        if (_builtIn != LanguageManager.CurrentLanguage && strKey.Length > 0 && !bNoChangeText)
        {
            ChangeText();
        }
    }

    protected override void OnDestroyed() => LanguageManager.RemoveLocalizedObject(this);

    /// <summary>Places the text for a language, also where its words cannot be changed.</summary>
    protected virtual void Place(Language language)
    {
    }

    protected virtual void Style(Language language)
    {
        if (bChangeFoneSize)
        {
            text.Look = text.Look with { Size = Of(language, iSize_EN, iSize_TW) };
        }
    }

    private bool ChangeText()
    {
        string shown = text.Text;
        if (strKey.Length > 0 && (KeyWinsOverNumber || !bReplace))
        {
            text.Text = strArguments.Length > 0 ? LanguageManager.GetText(strKey, strArguments) : LanguageManager.GetText(strKey);
            return true;
        }

        if (shown.Length == 0 && strKey.Length == 0 && !MayBeEmpty)
        {
            World.Log.Error(DebugTag + " text is empty!", this);
            return false;
        }

        if (bReplace)
        {
            text.Text = GetChangeText(shown);
            return true;
        }

        if (bReplaceTimer || bIsMission)
        {
            bool isWords = bReplaceTimer ? Array.Exists(EndsOfTimers, end => shown.EndsWith(end, StringComparison.Ordinal)) : !shown.Contains(':');
            text.Text = isWords ? GetChangeText(shown) : shown;
            return true;
        }

        string key = LanguageManager.GetKey(shown);
        if (key.Length == 0)
        {
            World.Log.Error(DebugTag + NoKeyError, this);
            return false;
        }

        text.Text = LanguageManager.GetText(key);
        return true;
    }
}
