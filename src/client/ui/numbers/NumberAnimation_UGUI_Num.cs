using System.Globalization;

namespace Kavora.Client;

/// <summary>Shows decimal places, as few as are needed.</summary>
public sealed class NumberAnimation_UGUI_Num(Node node) : NumberAnimation_UGUI(node)
{
    /// <summary>Most places after the point.</summary>
    public int iPoint { get; set; }

    /// <summary>Longest text before the places after the point go; -1 sets no limit.</summary>
    public int iNumLength { get; set; } = -1;

    /// <summary>Letters kept from the point on, the point included.</summary>
    public int IPoint => iPoint < 0 ? 1 : iPoint + 1;

    public string GetNumAbbreviation(string text)
    {
        int point = text.IndexOf('.', StringComparison.Ordinal);
        if (point >= 0 && point + IPoint < text.Length)
        {
            text = text[..(point + IPoint)];
        }

        bool isWhole = text.Contains(".0", StringComparison.Ordinal) && text[^1] == '0';
        bool isLong = iNumLength > 0 && text.Length > iNumLength + 1;
        if (point < 0 || isWhole || isLong)
        {
            return point < 0 ? text : text[..point];
        }

        string format = "N" + (text.Length - point - 1).ToString(CultureInfo.InvariantCulture);
        return decimal.Parse(text, CultureInfo.InvariantCulture).ToString(format, CultureInfo.InvariantCulture);
    }

    protected override void Draw(decimal amount)
    {
        string unitText = "";
        if (FindUnit(amount) is { } unit)
        {
            amount = decimal.Floor(amount) / unit.longDivisor;
            unitText = unit.m_sUnit;
        }

        string text = GetNumAbbreviation(amount.ToString(CultureInfo.InvariantCulture)) + unitText;
        m_txtNum.Text = StringFormat.Length == 0 ? text : string.Format(CultureInfo.InvariantCulture, StringFormat, text);
        if (m_BestFit.Exists())
        {
            m_BestFit.BestFitFont(false);
        }
    }
}
