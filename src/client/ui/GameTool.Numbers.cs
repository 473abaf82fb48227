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

    /// <summary>What a coin symbol has room for.</summary>
    private const int Room = 4;

    private static readonly AmountTexts Shorts = new(coins => ShortCoins(coins, Room));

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

    /// <summary>Coins with the letter of their unit and one digit after the point: 12.5K.</summary>
    public static string UnitCoins(decimal coins) => CheckNumberShow(coins, 1, "N1", 1, true);

    /// <summary>At most four letters for a coin symbol: 1.5K, 12K, 150.</summary>
    public static string ShortCoins(decimal coins) => Shorts.Of(coins);

    /// <summary>Coins for a sign over coin symbols: in full below a million, and from there on in thousands and so on, 2,500K.</summary>
    public static string SignCoins(decimal coins) => CheckNumberShow(coins, decThousand, "N0", 0, true);

    /// <summary>Coins for a coin symbol, without the digit after the point where that makes them longer than so many letters.</summary>
    public static string ShortCoins(decimal coins, int longest)
    {
        string text = UnitCoins(coins);
        return text.Length > longest && text.IndexOf('.') is >= 2 and var point ? text.Remove(point, 2) : text;
    }

    /// <summary>
    /// An amount with at most so many digits after the point, and none where it gets longer than four characters without its letter. Empty for
    /// what is no amount.
    /// </summary>
    public static string AbbreviateCoins(string amount, int digits)
    {
        if (ServerNumber.DecimalIn(amount) is not (> 0 and var coins))
        {
            return "";
        }

        string text = CheckNumberShow(coins, 1, "N" + digits.ToString(CultureInfo.InvariantCulture), digits, true);
        int end = char.IsLetter(text[^1]) ? text.Length - 1 : text.Length;
        int point = text.IndexOf('.');
        return point >= 0 && end > Room ? text.Remove(point, end - point) : text;
    }
}
