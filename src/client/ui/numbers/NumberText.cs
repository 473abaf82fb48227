/*
 * Builds number text in one reusable character buffer. Clear only sets the length back, and each
 * Add writes behind what is there and returns the same object for chaining. Span looks into that
 * buffer, so it must be used before the next Clear or Add.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>A text of a number in a buffer of its own, so that amounts that run make no strings.</summary>
internal sealed class NumberText
{
    private char[] _letters = new char[64];

    public int Length { get; private set; }

    public ReadOnlySpan<char> Span => _letters.AsSpan(0, Length);

    public NumberText Clear()
    {
        Length = 0;
        return this;
    }

    public NumberText Add(decimal number, string format)
    {
        int length;
        while (!number.TryFormat(_letters.AsSpan(Length), out length, format, CultureInfo.InvariantCulture))
        {
            // TryFormat fails when the room left is too short, so the loop doubles the buffer and
            // formats again; Length moves only after success.
            Array.Resize(ref _letters, _letters.Length * 2);
        }

        Length += length;
        return this;
    }

    public NumberText Add(string text)
    {
        if (Length + text.Length > _letters.Length)
        {
            Array.Resize(ref _letters, (Length + text.Length) * 2);
        }

        text.CopyTo(_letters.AsSpan(Length));
        Length += text.Length;
        return this;
    }

    public override string ToString() => new(_letters, 0, Length);
}
