/*
 * Shortens digit strings by moving the decimal point three places per unit until the text fits.
 * FormatNumber splits the string at the point, and each pass builds a candidate through
 * GetNumberStringWithComa plus a suffix.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kavora.Client;

/// <summary>Shortens texts of digits; digits move and go, they are never rounded.</summary>
public class NumberTool
{
    public static readonly string[] UnitArray = NumberUnits.All;

    [return: NotNullIfNotNull(nameof(numberString))]
    public static string? FormatNumber(string? numberString, int characterLimit, int decimalPlaceLimit)
    {
        if (numberString is null)
        {
            return null;
        }

        var (whole, part) = Split(numberString);
        part = Cut(part, decimalPlaceLimit);
        for (int unit = 0; ; unit++)
        {
            string body = decimalPlaceLimit == 0 || part.All(digit => digit == '0') ? whole : whole + "." + part;
            string text = GetNumberStringWithComa(body) + UnitArray[unit];
            // The last unit or fewer than four characters before the point also end the loop, so
            // the result can be longer than characterLimit.
            if (text.Length <= characterLimit || unit == UnitArray.Length - 1 || whole.Length < 4)
            {
                return text;
            }

            // The last three digits move behind the point and extra places are cut: "1234567" with
            // limits 5 and 2 gives "1,234,567", "1,234.56K", then "1.23M".
            part = Cut(whole[^3..] + part, decimalPlaceLimit);
            whole = whole[..^3];
        }
    }

    [return: NotNullIfNotNull(nameof(numberString))]
    public static string? GetNumberStringWithComa(string? numberString)
    {
        if (numberString is null)
        {
            return null;
        }

        var (whole, part) = Split(numberString);
        for (int at = whole.Length - 3; at > 0; at -= 3)
        {
            whole = whole.Insert(at, ",");
        }

        return numberString.Contains('.', StringComparison.Ordinal) ? whole + "." + part : whole;
    }

    private static (string Whole, string Part) Split(string number)
    {
        string[] parts = number.Split('.');
        return (parts[0], parts.Length > 1 ? parts[1] : "");
    }

    private static string Cut(string part, int limit) => part.Length > limit ? part[..limit] : part;
}
