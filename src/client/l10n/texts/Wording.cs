namespace Kavora.Client;

/// <summary>Words of screens by their key: shown in the current language at once, and again after each switch.</summary>
public static class Wording
{
    /// <summary>For words that are built into something else.</summary>
    public static string Of(string key, params string[] arguments)
    {
        if (!LanguageManager.IsSetupComplete)
        {
            LanguageManager.ResetLanguageInEditor();
        }

        return LanguageManager.GetText(key, arguments.Length > 0 ? arguments : [""]);
    }

    public static Label Says(this Label label, string key, params string[] arguments)
    {
        label.Text = Of(key, arguments);
        var follower = label.Node.Get<LocalizedText>() ?? new LocalizedText(label.Node);
        (follower.text, follower.strKey, follower.strArguments) = (label, key, arguments);
        return label;
    }

    /// <summary>The word on a button.</summary>
    public static Button Says(this Button button, string key, params string[] arguments)
    {
        ButtonKit.TextOf(button).Says(key, arguments);
        return button;
    }
}
