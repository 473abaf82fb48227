using System.Globalization;

namespace Kavora.Host;

/// <summary>The letters of a text, each with its place in its line.</summary>
internal sealed class TextLines
{
    /// <summary>Signs that no line begins with.</summary>
    private const string NeverFirst = "，。、！？；：）」』》…";

    private const int AfterPause = 2;

    private Letter[] _letters = new Letter[16];
    private int _letterCount;
    private float[] _widths = new float[4];

    /// <summary>While lines are laid: where the next letter stands, the first letter of its line, and the last place at which that may break.</summary>
    private float _x;
    private int _lineStart;
    private int _lastBreak;

    /// <summary>A line was shorter than one of its words.</summary>
    private bool _splitsWord;

    public Span<Letter> Letters => _letters.AsSpan(0, _letterCount);

    /// <summary>As many letters take no more memory.</summary>
    public int Room => _letters.Length;

    /// <summary>How many lines there are.</summary>
    public int Count { get; private set; }

    /// <summary>The width of the longest line.</summary>
    public float Width { get; private set; }

    public float Height { get; private set; }

    public float WidthOf(int line) => _widths[line];

    /// <param name="wrap">The longest that a line may be; 0 sets no limit.</param>
    public void Lay(ReadOnlySpan<char> text, Fonts fonts, in TextLook look, in TextRules rules, float wrap)
    {
        (_letterCount, Count, _lineStart, _lastBreak, _x, _splitsWord) = (0, 0, 0, -1, 0, false);
        float size = look.Size;
        Color? tint = null;
        if (_letters.Length < text.Length)
        {
            _letters = new Letter[Math.Max(text.Length, _letters.Length * 2)];
        }

        for (int i = 0; i < text.Length; i++)
        {
            char c = text[i];
            if (rules.Rich && c == '<' && ReadTag(text[i..], look.Size, ref size, ref tint) is > 0 and var skipped)
            {
                i += skipped - 1;
            }
            else if (c == '\n')
            {
                EndLine(_x - rules.Spacing, _letterCount);
                _x = 0;
            }
            else if (c != '\r')
            {
                Add(c, fonts, size, tint, rules);
                if (wrap > 0 && _x - rules.Spacing > wrap && _letterCount - _lineStart > 1 && c != ' ')
                {
                    Break(fonts);
                }
            }
        }

        EndLine(_x - rules.Spacing, _letterCount);
        Width = 0;
        for (int i = 0; i < Count; i++)
        {
            Width = Math.Max(Width, _widths[i]);
        }

        Height = Count * look.Size * Fonts.LineHeight + (Count - 1) * rules.LineSpacing;
    }

    /// <summary>
    /// A last line of a single word or letter looks lost where lines stand in the middle, or are written without gaps. So all are made about as
    /// long as the last one can be, once they have been laid with the same <paramref name="wrap"/>.
    /// </summary>
    public void LayEvenly(ReadOnlySpan<char> text, Fonts fonts, in TextLook look, in TextRules rules, float wrap)
    {
        const int Steps = 5;
        int lines = Count;
        if (wrap <= 0 || lines < 2 || !rules.Centred && text.IndexOfAnyInRange('\u3400', '\u9fff') < 0)
        {
            return;
        }

        float most = wrap;
        float least = most / 2;
        for (int step = 0; step < Steps; step++)
        {
            float middle = (least + most) / 2;
            Lay(text, fonts, look, rules, middle);
            (least, most) = Count > lines || Width > middle || _splitsWord ? (middle, most) : (least, middle);
        }

        Lay(text, fonts, look, rules, most);
    }

    private void Add(char c, Fonts fonts, float size, Color? tint, in TextRules rules)
    {
        float advance = fonts.Advance(c) * size;
        float room = rules.Cell > 0 && char.IsAsciiDigit(c) ? rules.Cell * size : advance;
        _letters[_letterCount++] = new Letter { Char = c, X = _x + (room - advance) / 2, Line = Count, Size = size, Tint = tint };
        _x += room + rules.Spacing;
        if (c == ' ' || !fonts.IsLatin(c))
        {
            _lastBreak = _letterCount;
        }
    }

    /// <summary>Takes the end of a line that has grown too long down to a new one.</summary>
    private void Break(Fonts fonts)
    {
        int from = BreakingPoint(fonts);
        float moved = _letters[from].X;
        EndLine(moved, from);
        for (int i = from; i < _letterCount; i++)
        {
            _letters[i].X -= moved;
            _letters[i].Line = Count;
        }

        _x -= moved;
    }

    private int BreakingPoint(Fonts fonts)
    {
        bool hasBreak = _lastBreak > _lineStart && _lastBreak < _letterCount;
        int from = hasBreak ? _lastBreak : _letterCount - 1;
        _splitsWord |= !hasBreak && fonts.IsLatin(_letters[from].Char) && fonts.IsLatin(_letters[from - 1].Char);
        while (from - 1 > _lineStart && (NeverFirst.Contains(_letters[from].Char) || fonts.IsWhole(_letters[from - 1].Char, _letters[from].Char)))
        {
            from--;
        }

        // A number stays with what it counts.
        int counted = from;
        while (counted - 1 > _lineStart && (_letters[counted - 1].Char is (>= '0' and <= '9') or '.' or ',' || (counted == from && _letters[counted - 1].Char == ' ')))
        {
            counted--;
        }

        if (counted < from - 1 && !fonts.IsLatin(_letters[from].Char))
        {
            from = counted;
        }

        // Letters that follow a pause begin the next line with what they belong to.
        for (int back = 1; back <= AfterPause && from - back - 1 > _lineStart; back++)
        {
            if (_letters[from - back - 1].Char is '，' or '。' or '：')
            {
                from -= back;
                break;
            }
        }

        // A sign that took the end of a word along takes the whole word.
        int start = from;
        while (start > _lineStart && char.IsAsciiLetterOrDigit(_letters[start].Char) && char.IsAsciiLetterOrDigit(_letters[start - 1].Char))
        {
            start--;
        }

        return start > _lineStart ? start : from;
    }

    /// <param name="next">The letter that the next line begins with.</param>
    private void EndLine(float width, int next)
    {
        if (Count == _widths.Length)
        {
            Array.Resize(ref _widths, Count * 2);
        }

        _widths[Count++] = Math.Max(0, width);
        (_lineStart, _lastBreak) = (next, -1);
    }

    /// <summary>Length of a known tag at the start of the text, 0 for anything else.</summary>
    private static int ReadTag(ReadOnlySpan<char> text, float plainSize, ref float size, ref Color? tint)
    {
        int end = text.IndexOf('>');
        if (end < 0)
        {
            return 0;
        }

        var tag = text[1..end];
        if (tag is "/color")
        {
            tint = null;
        }
        else if (tag is "/size")
        {
            size = plainSize;
        }
        else if (tag.StartsWith("color=#") && tag.Length >= 13 && uint.TryParse(tag.Slice(7, 6), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint rgb))
        {
            tint = Color.Hex(rgb);
        }
        else if (tag.StartsWith("size=") && float.TryParse(tag[5..].TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out float wanted))
        {
            size = tag[^1] == '%' ? plainSize * wanted / 100 : wanted;
        }
        else if (tag is not ("b" or "/b" or "i" or "/i"))
        {
            return 0;
        }

        return end + 1;
    }

    public struct Letter
    {
        public char Char;
        public float X;
        public int Line;
        public float Size;
        public Color? Tint;
        public Glyph Glyph;
    }
}
