using System.Globalization;

namespace Kavora.Client;

/// <summary>Money texts for labels with little room. What is too long loses whole groups of digits, never single ones.</summary>
public class Method
{
    public static readonly string[] MoneyUnit = NumberUnits.All;

    public static string GetLimitMoneyFormat(object? money, int lengthLimit) => GetLimitMoneyFormat(TextOf(money), lengthLimit);

    /// <summary>The limit counts digits; separators and the unit come on top.</summary>
    public static string GetLimitMoneyFormat(string? money, int lengthLimit)
    {
        if (string.IsNullOrEmpty(money))
        {
            App.World.Log.Error("Money String = null");
            return "";
        }

        string digits = money.Split('.')[0].Replace(",", "", StringComparison.Ordinal);
        int unit = 0;
        while (digits.Length > lengthLimit)
        {
            if (digits.Length < 4)
            {
                App.World.Log.Warning($"長度限制太短，沒有縮短用的單位 : {lengthLimit}");
                break;
            }

            if (unit == MoneyUnit.Length - 1)
            {
                App.World.Log.Warning($"已經沒有再大的縮短用單位 : {digits}");
                break;
            }

            digits = digits[..^3];
            unit++;
        }

        return GetMoneyFormat(digits, 0, false) + MoneyUnit[unit];
    }

    public static string GetMoneyFormat(object? money, int digits, bool fillZero) => GetMoneyFormat(TextOf(money), digits, fillZero);

    /// <summary>A text that is no number comes back unchanged.</summary>
    public static string GetMoneyFormat(string money, int digits, bool fillZero)
    {
        if (!decimal.TryParse(money, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal amount))
        {
            return money;
        }

        string text = amount.ToString("n" + Math.Max(0, digits).ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);
        return fillZero ? text : GameTool.DeleteInvalidZero(text);
    }

    private static string TextOf(object? money) => Convert.ToString(money ?? "0", CultureInfo.InvariantCulture) ?? "0";
}
