using System.Globalization;

namespace Kavora.Client;

/// <summary>Short texts of amounts, each made once: every coin that passes on a turning reel takes one.</summary>
public sealed class AmountTexts(Func<decimal, string> make)
{
    private const int Most = 500;

    private readonly Dictionary<decimal, string> _texts = [];

    /// <summary>With one digit after the point, unless that makes it longer than four characters.</summary>
    public static string Brief(decimal amount)
    {
        string text = GameTool.CheckNumberShow(amount, 1, "N1", 1, true);
        return text.Length > 4 && text.IndexOf('.', StringComparison.Ordinal) is >= 2 and var point ? text.Remove(point, 2) : text;
    }

    /// <summary>
    /// With at most so many digits after the point, and none where it gets longer than four characters without its letter. Empty for what is
    /// no amount.
    /// </summary>
    public static string Abbreviated(string amount, int digits)
    {
        const int Room = 4;
        if (ServerNumber.DecimalIn(amount) is not (> 0 and var coins))
        {
            return "";
        }

        string text = GameTool.CheckNumberShow(coins, 1, "N" + digits.ToString(CultureInfo.InvariantCulture), digits, true);
        int end = char.IsLetter(text[^1]) ? text.Length - 1 : text.Length;
        int point = text.IndexOf('.', StringComparison.Ordinal);
        return point >= 0 && end > Room ? text.Remove(point, end - point) : text;
    }

    public string Of(decimal amount)
    {
        if (_texts.TryGetValue(amount, out string? text))
        {
            return text;
        }

        if (_texts.Count == Most)
        {
            _texts.Clear();
        }

        return _texts[amount] = make(amount);
    }
}
