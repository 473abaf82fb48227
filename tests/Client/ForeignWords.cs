using System.Text.RegularExpressions;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>Finds words that are not in the language of the moment.</summary>
internal static partial class ForeignWords
{
    /// <summary>Hidden labels count too: boards, signs and wheels are built long before they are shown.</summary>
    public static IEnumerable<string> In(Node root, Func<Label, bool>? counts = null)
    {
        var (words, known) = LanguageManager.CurrentLanguage == Language.EN
            ? (Chinese(), [])
            : (English(), LanguageManager.GetTwDictionary()!.Values.SelectMany(text => English().Matches(text)).Select(word => word.Value).ToHashSet());
        return root.FindAll<Label>().Where(label => counts?.Invoke(label) != false)
            .SelectMany(label => words.Matches(label.Text)).Select(word => word.Value).Where(word => !known.Contains(word)).Distinct();
    }

    /// <summary>Jackpots have the same names in all languages.</summary>
    [GeneratedRegex(@"\b(?!MINI|MINOR|MAJOR|MAXI|MEGA|GRAND)[A-Z]{3,}")]
    private static partial Regex English();

    [GeneratedRegex(@"\p{IsCJKUnifiedIdeographs}+")]
    private static partial Regex Chinese();
}
