using System.Globalization;

namespace Kavora.Client;

/// <summary>Short texts of large amounts: 1.2K, 3M, 2.5Q.</summary>
public static partial class GameTool
{
    public static decimal decThousand = 1_000;
    public static decimal decMillion = 1_000_000;
    public static decimal decBillion = 1_000_000_000;
    public static decimal decTrillion = 1_000_000_000_000;
    public static decimal decQuadrillion = 1_000_000_000_000_000;

    /// <summary>
    /// A unit is used from <paramref name="decMultiplier"/> of it on. There is one form for all numbers: in a float a script's would lose digits.
    /// </summary>
    public static string CheckNumberShow(decimal decNum, decimal decMultiplier, string stringFormat, double dAfterPointDigits, bool bDeleteInvalidZero)
    {
        decimal digits = dAfterPointDigits > 0 ? (decimal)Math.Pow(10, dAfterPointDigits) : (decimal)dAfterPointDigits;
        ReadOnlySpan<(decimal Unit, string Letter)> units =
            [(decQuadrillion, "Q"), (decTrillion, "T"), (decBillion, "B"), (decMillion, "M"), (decThousand, "K")];
        foreach (var (unit, letter) in units)
        {
            if (decNum >= unit * decMultiplier)
            {
                return ChangeNumToString(decNum / unit, digits, stringFormat, bDeleteInvalidZero) + letter;
            }
        }

        return ChangeNumToString(decNum, digits, stringFormat, bDeleteInvalidZero);
    }

    public static string ChangeNumToString(decimal num, decimal digits, string stringFormat, bool bDeleteInvalidZero)
    {
        string text = NumberDiscard(num, digits).ToString(stringFormat, CultureInfo.InvariantCulture);
        return bDeleteInvalidZero ? DeleteInvalidZero(text) : text;
    }

    /// <summary>Cuts toward the lower value: digits of 10 keep one decimal, 0 none, below 0 all.</summary>
    public static decimal NumberDiscard(decimal num, decimal digits)
    {
        if (digits < 0)
        {
            return num;
        }

        return digits == 0 ? Math.Floor(num) : Math.Floor(num * digits) / digits;
    }

    public static string DeleteInvalidZero(string text) => text.Contains('.') ? text.TrimEnd('0').TrimEnd('.') : text;

    /// <summary>At most four letters for a coin symbol: 1.5K, 12K, 150.</summary>
    public static string ShortCoins(decimal coins)
    {
        const int Room = 4;
        string text = CheckNumberShow(coins, 1, "N1", 1, true);
        int point = text.IndexOf('.');
        return text.Length > Room && point >= 2 ? text.Remove(point, 2) : text;
    }
}
