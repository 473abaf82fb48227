/*
 * Holds the texts in one table per language and looks them up by key. SetupLanguage splits a
 * tab-separated text into rows, and Read spreads the cells of each over the languages. The GetText
 * overloads end in GetLanguageText, which passes what it finds through PatchPoints and then Fill;
 * a missing key gives an empty string, not an exception. GetKey goes the other way, from text to
 * key. Before a table is loaded IsEmpty is true and lookups find nothing.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>Every text that the player reads, by key, in the current language.</summary>
public static partial class LanguageManager
{
    public const string chineseTMProFontAddress = "Assets/Common/SystemFont/TW_Rounded SDF.asset";

    /// <summary>
    /// Stands for a line break inside a cell, since a real one would end the row.
    /// </summary>
    private const char NewLineChar = '↓';
    private const char LineSeparator = '\n';
    private const char ColumnSeparator = '\t';
    /// <summary>
    /// Fill strips {0} to {4} when no argument took their place; {5} and above would stay visible.
    /// </summary>
    private const int PlaceholdersRemoved = 5;

    /// <summary>The shared Chinese font, once it was asked for.</summary>
    public static Fonts? chineseTMProFont;

    private static readonly Dictionary<Language, LanguageTable> LanguageDic = [];

    public static Language Language { get; private set; } = Language.EN;

    public static bool IsSetupComplete { get; private set; }

    /// <summary>
    /// Also true before any table exists, as All holds for an empty collection.
    /// </summary>
    internal static bool IsEmpty => LanguageDic.Values.All(static table => table.Count == 0);

    public static Language CurrentLanguage
    {
        get => Language;
        // Changes the language for lookups and the art only. ChangeLanguage is the way that also
        // checks for texts, stores the choice and updates what is shown.
        set
        {
            Language = value;
            App.World.Art.ShowsChinese = value == Language.TW;
        }
    }

    /// <summary>Adds a table's texts to what is there.</summary>
    public static void SetupLanguage(string? textString)
    {
        if (string.IsNullOrEmpty(textString))
        {
            App.World.Log.Error("ConfigText = null");
        }
        else
        {
            foreach (string row in textString.Split(LineSeparator))
            {
                Read(row.Split(ColumnSeparator));
            }
        }

        // Set after an empty text too: it tells that setup has run, not that there are texts.
        IsSetupComplete = true;
    }

    public static void ResetLanguage(string? rLanguageText)
    {
        // Cleared first, so that keys absent from the new text disappear; SetupLanguage alone
        // would keep them.
        Clear();
        SetupLanguage(rLanguageText);
    }

    public static void ResetLanguageInEditor() => ResetLanguage(BuiltinText());

    public static void Clear()
    {
        foreach (var table in LanguageDic.Values)
        {
            table.Clear();
        }
    }

    /// <summary>The table that ships with the program, for the time before the download.</summary>
    public static string BuiltinText()
    {
        string file = Path.Combine(App.World.Device.BuiltinFolder, "Language.txt");
        return File.Exists(file) ? File.ReadAllText(file) : "";
    }

    public static string GetLanguageText(Language language, string? key, bool showErrorLog, string?[]? replaceString)
    {
        // An empty key is answered without a log entry, unlike one that is not found.
        if (string.IsNullOrEmpty(key))
        {
            return "";
        }

        if (LanguageDic.TryGetValue(language, out var table) && table.TryGetValue(key, out string? text))
        {
            // Patched before filling, so placeholders in whatever PatchPoints returns are filled
            // as well.
            return Fill(PatchPoints.Text(key, text), replaceString);
        }

        if (showErrorLog)
        {
            App.World.Log.Error($"LanguageManager.GetText失敗，找不到對應文字： LanguageType = {language} | key = {key}");
        }

        return "";
    }

    public static string GetLanguageText(Language language, string? key, string?[]? replaceString) => GetLanguageText(language, key, true, replaceString);

    public static string GetText(string? key) => GetText(key, [""]);

    public static string GetText(string? key, string? replaceArg0) => GetText(key, [replaceArg0]);

    public static string GetText(string? key, string? replaceArg0, string? replaceArg1) => GetText(key, [replaceArg0, replaceArg1]);

    public static string GetText(string? key, string? replaceArg0, string? replaceArg1, string? replaceArg2) =>
        GetText(key, [replaceArg0, replaceArg1, replaceArg2]);

    public static string GetText(string? key, string?[]? replaceString) => GetText(key, true, replaceString);

    public static string GetText(string? key, bool showErrorLog, string?[]? replaceString) => GetLanguageText(Language, key, showErrorLog, replaceString);

    /// <summary>The text with its placeholders, for callers that fill them themselves.</summary>
    public static string GetTextFormat(string? key) => GetTextFormat(Language, key);

    /// <summary>
    /// Skips PatchPoints and Fill: {0} stays in the text, only line breaks are put in, and a
    /// missing key is not logged.
    /// </summary>
    public static string GetTextFormat(Language language, string? key) =>
        !string.IsNullOrEmpty(key) && LanguageDic.TryGetValue(language, out var table) && table.TryGetValue(key, out string? text)
            ? text.Replace(NewLineChar, LineSeparator) : "";

    public static bool ContainKey(string? key) =>
        !string.IsNullOrEmpty(key) && LanguageDic.TryGetValue(Language, out var table) && table.ContainsKey(key);

    /// <summary>The key of a text that is already shown, whatever its language.</summary>
    public static string GetKey(string? text)
    {
        // Goes by language number, so a text found in several languages gives the key from the
        // lowest. Single misses stay silent; one error is logged when all have failed.
        foreach (var language in Enum.GetValues<Language>())
        {
            if (GetKey(language, text, false) is { Length: > 0 } key)
            {
                return key;
            }
        }

        App.World.Log.Error($"LanguageManager.GetText失敗，找不到對應文字Key： text = {text}");
        return "";
    }

    public static string GetKey(Language language, string? text, bool showLog)
    {
        if (string.IsNullOrEmpty(text))
        {
            return "";
        }

        // Tables keep the arrow, so line breaks in a shown text are turned back before the search.
        if (LanguageDic.TryGetValue(language, out var table) && table.KeyOf(text.Replace(LineSeparator, NewLineChar)) is { } key)
        {
            return key;
        }

        if (showLog)
        {
            App.World.Log.Error($"LanguageManager.GetText失敗，找不到對應文字Key： LanguageType = {language} | text = {text}");
        }

        return "";
    }

    /// <summary>
    /// This is the table itself and not a copy, so a later Clear empties it for the caller too.
    /// Null until a row with a TW column has been read.
    /// </summary>
    public static IReadOnlyDictionary<string, string>? GetTwDictionary() => LanguageDic.GetValueOrDefault(Language.TW);

    public static Language IntToEnum(int number) => Enum.IsDefined((Language)number) ? (Language)number : Language.UNDEFINED;

    private static void Read(string[] cells)
    {
        // A row needs a key and at least one language cell; blank lines end here.
        if (cells.Length < 2)
        {
            return;
        }

        for (int i = 1; i < cells.Length; i++)
        {
            // Cell 0 is the key, so cell 3 belongs to number 2, EN. Cells beyond the last language
            // fall to UNDEFINED.
            var language = IntToEnum(i - 1);
            if (!LanguageDic.TryGetValue(language, out var table))
            {
                LanguageDic[language] = table = new LanguageTable();
            }

            // An empty cell is not stored, so its key counts as missing in that language, and a
            // text loaded earlier is not blanked.
            if (cells[0].Length > 0 && cells[i].Length > 0)
            {
                table.Set(cells[0], cells[i]);
            }
        }
    }

    private static string Fill(string text, string?[]? arguments)
    {
        if (text.Contains('{'))
        {
            // With null arguments the comparison is false and the loop does not run.
            for (int i = 0; i < arguments?.Length; i++)
            {
                // An empty argument leaves its placeholder for the next loop to strip. "Level {0}
                // of {1}" with the single argument 3 becomes "Level 3 of ".
                if (!string.IsNullOrEmpty(arguments[i]))
                {
                    text = text.Replace(Placeholder(i), arguments[i]);
                }
            }

            for (int i = 0; i < PlaceholdersRemoved; i++)
            {
                text = text.Replace(Placeholder(i), "");
            }
        }

        // Comes last, so that arrows brought in by arguments become line breaks too.
        return text.Replace(NewLineChar, LineSeparator);
    }

    private static string Placeholder(int index) => "{" + index.ToString(CultureInfo.InvariantCulture) + "}";
}
