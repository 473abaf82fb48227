namespace Kavora.Client;

/// <summary>Writes whole numbers into a label without making a string.</summary>
public static class TMP_IntegerText
{
    private static readonly char[] arr = new char[64];
    private static int charIndex;

    /// <param name="isFormat">Puts "," between groups of three digits.</param>
    public static void SetText(Label text, ulong number, bool isFormat)
    {
        while (true)
        {
            arr[charIndex++] = (char)('0' + number % 10);
            number /= 10;
            if (number == 0)
            {
                break;
            }

            if (isFormat && charIndex % 4 == 3)
            {
                arr[charIndex++] = ',';
            }
        }

        Array.Reverse(arr, 0, charIndex);
        text.Set(arr.AsSpan(0, charIndex));
        charIndex = 0;
    }
}
