using System.Text.RegularExpressions;

namespace Kavora.Client;

/// <summary>
/// Finds the key of a text that carries a changing number, where the number stands as {0} in the table, and puts the same number into
/// the current language's text.
/// </summary>
internal static partial class NumberedText
{
    public static string Localize(string shown, bool isPrice = false, bool keepsUnit = true, Action<string>? onUnknown = null)
    {
        string value = (isPrice ? NotOfPrice() : NotOfNumber()).Replace(shown, "");
        if (value.Length == 0)
        {
            return GetNonValueText(shown);
        }

        if (keepsUnit)
        {
            value = GetValueUnit(shown, value);
        }

        string template = shown.Replace(value, "{0}");
        string key = LanguageManager.GetKey(template);
        if (key.Length == 0)
        {
            onUnknown?.Invoke(template);
            return shown;
        }

        return LanguageManager.GetText(key, value) is { Length: > 0 } text ? text : shown;
    }

    /// <summary>The letter of thousands, millions and so on belongs to the number.</summary>
    public static string GetValueUnit(string shown, string value)
    {
        int end = shown.LastIndexOf(value, StringComparison.Ordinal) + value.Length;
        return end >= value.Length && end < shown.Length && shown[end] is 'K' or 'M' or 'Q' or 'B' or 'T' ? value + shown[end] : value;
    }

    public static string GetNonValueText(string shown) =>
        shown.Length > 0 && LanguageManager.GetText(LanguageManager.GetKey(shown)) is { Length: > 0 } text ? text : shown;

    [GeneratedRegex(@"[^0-9\,]+")]
    private static partial Regex NotOfNumber();

    [GeneratedRegex(@"[^0-9\.]+")]
    private static partial Regex NotOfPrice();
}
