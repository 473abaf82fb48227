/*
 * Turns the words of a step into numbers, spans, weekdays and times, and throws a FormatException
 * that quotes the word when it does not fit. TourVerbs calls the readers directly, while Check
 * picks one by the name of the kind and drops the result, so a word can be tested by the same
 * rules without being used.
 */
using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Play;

/// <summary>The kinds of words that follow a step's verb.</summary>
internal static class TourWord
{
    private const int Most = 100_000;

    /// <summary>
    /// NumberStyles.None lets only digits through, so -1, +5 and 1,000 are refused, and the range
    /// refuses 0.
    /// </summary>
    public static int Count(string word) =>
        int.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out int count) && count is > 0 and <= Most
            ? count
            : throw new FormatException($"{word} is no whole number from 1 to {Most}");

    /// <summary>
    /// A point may lead, so .5 is one half; signs and exponents such as 1e3 are refused.
    /// </summary>
    public static float Amount(string word) =>
        float.TryParse(word, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out float amount) && amount is > 0 and <= Most
            ? amount
            : throw new FormatException($"{word} is no number above 0 and up to {Most}");

    /// <summary>
    /// Singular and plural meet by dropping the s at the end: hours becomes hour.
    /// </summary>
    public static TimeSpan Unit(string word) => word.TrimEnd('s') switch
    {
        "second" => TimeSpan.FromSeconds(1),
        "minute" => TimeSpan.FromMinutes(1),
        "hour" => TimeSpan.FromHours(1),
        "day" => TimeSpan.FromDays(1),
        _ => throw new FormatException($"{word} is none of seconds, minutes, hours, days"),
    };

    /// <summary>
    /// The letters-only test keeps out 3 and Monday,Friday, which Enum.TryParse would accept.
    /// </summary>
    public static DayOfWeek Weekday(string word) =>
        word.All(char.IsLetter) && Enum.TryParse(word, true, out DayOfWeek day) ? day : throw new FormatException($"{word} is no day of the week");

    public static TimeOnly Time(string word) =>
        TimeOnly.TryParseExact(word, ["H:mm", "H:mm:ss"], CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)
            ? time
            : throw new FormatException($"{word} is no time such as 23:59");

    /// <param name="kind">As the form of a step names it. What is not listed here may be any text.</param>
    /// <exception cref="FormatException">The word is not of that kind.</exception>
    public static void Check(string kind, string word) => _ = kind switch
    {
        "COUNT" or "WIDTH" or "HEIGHT" => Count(word),
        "SECONDS" or "MINUTES" or "NUMBER" => Amount(word),
        "UNIT" => Unit(word),
        "WEEKDAY" => Weekday(word),
        "TIME" => Time(word),
        "BACK" when word != "back" => throw new FormatException($"only back can follow, not {word}"),
        "FAULT" when !Faults.Names.Contains(word) => throw new FormatException($"{word} is none of {string.Join(", ", Faults.Names)}"),
        "PATH" when word[0] != '/' => throw new FormatException($"{word} does not begin with /"),
        _ => (object)word,
    };
}
