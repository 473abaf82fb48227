namespace Kavora.Client;

/// <summary>Writes whole numbers into a label without making a string.</summary>
public static class TMP_IntegerText
{
    private static readonly char[] Digits = new char[64];
    private static int _charIndex;

    /// <param name="isFormat">Puts "," between groups of three digits.</param>
    public static void SetText(Label text, ulong number, bool isFormat)
    {
        while (true)
        {
            Digits[_charIndex++] = (char)('0' + number % 10);
            number /= 10;
            if (number == 0)
            {
                break;
            }

            if (isFormat && _charIndex % 4 == 3)
            {
                Digits[_charIndex++] = ',';
            }
        }

        Array.Reverse(Digits, 0, _charIndex);
        text.Set(Digits.AsSpan(0, _charIndex));
        _charIndex = 0;
    }
}
