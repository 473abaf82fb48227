using System.Globalization;

namespace Kavora.Host;

/// <summary>Widths of letters from baked tables: the same with and without a window.</summary>
public sealed class Fonts
{
    private readonly float[] _latin = new float[char.MaxValue + 1];
    private readonly float[] _chinese = new float[char.MaxValue + 1];
    private readonly HashSet<(char, char)> _pairs = [];

    /// <summary>Height of capitals as a part of the size.</summary>
    public const float CapHeight = .7f;

    /// <summary>From one base line to the next as a part of the size.</summary>
    public const float LineHeight = 1.18f;

    internal void Load(TextReader latin, TextReader chinese)
    {
        Read(latin, _latin);
        Read(chinese, _chinese);
    }

    /// <summary>Whether the first font has this letter; the second one serves all others.</summary>
    public bool IsLatin(char letter) => _latin[letter] > 0;

    public bool Has(char letter) => _latin[letter] > 0 || _chinese[letter] > 0;

    /// <summary>Advance as a part of the size.</summary>
    public float Advance(char letter) =>
        _latin[letter] > 0 ? _latin[letter] : _chinese[letter] > 0 ? _chinese[letter] : letter < 0x250 ? .55f : 1;

    /// <summary>Names words of a language without gaps, which no line may part.</summary>
    public void KeepWhole(string words)
    {
        foreach (var (letter, next) in words.Zip(words.Skip(1)).Where(static pair => pair is not (' ', _) and not (_, ' ')))
        {
            _pairs.Add((letter, next));
        }
    }

    internal bool IsWhole(char letter, char next) => _pairs.Contains((letter, next));

    private static void Read(TextReader table, float[] widths)
    {
        while (table.ReadLine() is { } line)
        {
            int gap = line.IndexOf(' ', StringComparison.Ordinal);
            if (gap > 0 && int.TryParse(line.AsSpan(0, gap), NumberStyles.None, CultureInfo.InvariantCulture, out int letter))
            {
                widths[letter] = float.Parse(line.AsSpan(gap + 1), CultureInfo.InvariantCulture) / 1000;
            }
        }
    }
}
