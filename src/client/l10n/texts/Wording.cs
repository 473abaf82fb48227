using System.Runtime.CompilerServices;

namespace Kavora.Client;

/// <summary>
/// Words of screens by their key. Each string that is handed out is remembered with its key, so a label that shows one follows every switch
/// of the language, through whichever kit it got there. A string that was joined or cut is no longer known: let the table do the joining.
/// </summary>
public static class Wording
{
    private static readonly ConditionalWeakTable<string, Phrase> Phrases = [];
    private static Follower? _follower;

    /// <summary>Ask when the words are shown: a string kept in a field stays in the language of its day.</summary>
    public static string Of(string key, params string[] arguments)
    {
        if (!LanguageManager.IsSetupComplete)
        {
            LanguageManager.ResetLanguageInEditor();
        }

        if (_follower is null)
        {
            LanguageManager.AddInstantLocalizedObject(_follower = new Follower());
        }

        string words = LanguageManager.GetText(key, arguments);
        if (words.Length > 0 && !Phrases.TryGetValue(words, out _))
        {
            Phrases.Add(words, new Phrase(key, arguments));
        }

        return words;
    }

    public static Label Says(this Label label, string key, params string[] arguments)
    {
        label.Text = Of(key, arguments);
        return label;
    }

    /// <summary>The same words in the current language; any other text, and words without a translation, as they are.</summary>
    public static string Again(string words)
    {
        string again = Phrases.TryGetValue(words, out var phrase) ? Of(phrase.Key, Array.ConvertAll(phrase.Arguments, Again)) : "";
        return again.Length > 0 ? again : words;
    }

    private sealed record Phrase(string Key, string[] Arguments);

    private sealed class Follower : IInstantLocalizedObject
    {
        public void ChangeLanguage(Language language) => App.World.Root.FindAll<Label>().ForEach(static label => label.Text = Again(label.Text));
    }
}
