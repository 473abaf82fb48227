using System.Globalization;

namespace Kavora.Host;

/// <summary>Letters of a label with their places, kept until text or look change.</summary>
internal sealed class TextLayout
{
    /// <summary>Signs that no line begins with.</summary>
    private const string NeverFirst = "，。、！？；：）」』》…";

    private const int AfterPause = 2;

    private Letter[] _letters = new Letter[16];

    /// <summary>What is drawn, in its order: counted from the box's edge or middle, and from the first base line.</summary>
    private Part[] _parts = [];
    private int _partCount;
    private float[] _lineWidths = new float[4];
    private int _count;
    private int _lineCount;

    /// <summary>While lines are laid: where the next letter stands, the first letter of its line, and the last place at which that may break.</summary>
    private float _x;
    private int _lineStart;
    private int _lastBreak;

    private float _scale = 1;
    private float _lineSpacing;
    private int _version = -1;

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>After fitting.</summary>
    public float DrawnWidth => Width * _scale;

    public void Place(ReadOnlySpan<char> text, Fonts fonts, in TextLook look, in TextRules rules)
    {
        _version = -1;
        Lay(text, fonts, look, rules, rules.WrapWidth);
        _scale = 1;
        float edge = look.RealEdge;
        if (rules.FitWidth <= 0)
        {
            Even(text, fonts, look, rules);
            return;
        }

        if (rules.WrapWidth <= 0)
        {
            float fits = Math.Min(rules.FitWidth / (Width + edge), rules.FitHeight > 0 ? rules.FitHeight / Height : 1);
            _scale = Math.Clamp(fits, rules.LeastScale, 1);
            return;
        }

        float wide = Width;
        float high = Height;
        while (_scale > rules.LeastScale && (Width * _scale + edge > rules.FitWidth + .5f || rules.FitHeight > 0 && Height * _scale > rules.FitHeight + .5f))
        {
            _scale -= .04f;
            Lay(text, fonts, look, rules, rules.WrapWidth / _scale);
        }

        Even(text, fonts, look, rules);
        Width = wide;
        Height = high;
    }

    public void Draw(Pen pen, IGlyphPages pages, in TextLook look, in Rect box, Align align, AlignY alignY, in Color color)
    {
        if (_version != pages.Version)
        {
            Compose(pages, look, align);
        }

        float cap = look.Size * Fonts.CapHeight * _scale;
        float block = (_lineCount - 1) * LineStep(look) + cap;
        float x = align switch
        {
            Align.Left => box.X,
            Align.Right => box.Right,
            _ => box.CenterX,
        };
        float y = alignY switch
        {
            AlignY.Top => box.Top - cap,
            AlignY.Foot => box.Y + block - cap,
            _ => box.CenterY + block / 2 - cap,
        };

        uint tint = pen.Tint(color);
        foreach (ref readonly var part in _parts.AsSpan(0, _partCount))
        {
            uint own = part.Tint is { } tinted ? pen.Tint(tinted * color) : tint;
            pen.Quad(part.Texture, x + part.X0, y + part.Y0, x + part.X1, y + part.Y1, part.U0, part.V0, part.U1, part.V1, own);
        }
    }

    private float LineStep(in TextLook look) => (look.Size * Fonts.LineHeight + _lineSpacing) * _scale;

    /// <summary>Outlines, then faces, each page after page: letters that take turns between two pages would cost a command each.</summary>
    private void Compose(IGlyphPages pages, in TextLook look, Align align)
    {
        _version = pages.Version;
        (int first, int last) = (short.MaxValue, short.MinValue);
        for (int i = 0; i < _count; i++)
        {
            ref var letter = ref _letters[i];
            letter.Glyph = letter.Char == ' ' ? default : pages.Picture(look with { Size = letter.Size }, letter.Char);
            NotePage(letter.Glyph.Edge.Texture);
            NotePage(letter.Glyph.Face.Texture);
        }

        _partCount = 0;
        if (_parts.Length < 2 * _count)
        {
            _parts = new Part[2 * _letters.Length];
        }

        float step = LineStep(look);
        for (int page = last; page >= first && look.RealEdge > 0; page--)
        {
            List(page, step, align, isFace: false);
        }

        for (int page = last; page >= first; page--)
        {
            List(page, step, align, isFace: true);
        }

        void NotePage(int texture)
        {
            if (texture != 0)
            {
                (first, last) = (Math.Min(first, texture), Math.Max(last, texture));
            }
        }
    }

    private void List(int page, float step, Align align, bool isFace)
    {
        for (int i = 0; i < _count; i++)
        {
            ref readonly var letter = ref _letters[i];
            var picture = isFace ? letter.Glyph.Face : letter.Glyph.Edge;
            if (picture.Texture == 0 || picture.Texture != page)
            {
                continue;
            }

            float width = align switch
            {
                Align.Left => 0,
                Align.Right => _lineWidths[letter.Line],
                _ => _lineWidths[letter.Line] / 2,
            };
            float x = (letter.X - width) * _scale;
            float y = -letter.Line * step;
            _parts[_partCount++] = new Part
            {
                Texture = page,
                X0 = x + picture.X0 * _scale,
                Y0 = y + picture.Y0 * _scale,
                X1 = x + picture.X1 * _scale,
                Y1 = y + picture.Y1 * _scale,
                U0 = picture.U0,
                V0 = picture.V0,
                U1 = picture.U1,
                V1 = picture.V1,
                Tint = isFace ? letter.Tint : null,
            };
        }
    }

    private void Lay(ReadOnlySpan<char> text, Fonts fonts, in TextLook look, in TextRules rules, float wrap)
    {
        (_count, _lineCount, _lineStart, _lastBreak, _x) = (0, 0, 0, -1, 0);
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
                EndLine(_x - rules.Spacing, _count);
                _x = 0;
            }
            else if (c != '\r')
            {
                Add(c, fonts, size, tint, rules);
                if (wrap > 0 && _x - rules.Spacing > wrap && _count - _lineStart > 1 && c != ' ')
                {
                    Break(fonts);
                }
            }
        }

        EndLine(_x - rules.Spacing, _count);
        Width = 0;
        for (int i = 0; i < _lineCount; i++)
        {
            Width = Math.Max(Width, _lineWidths[i]);
        }

        _lineSpacing = rules.LineSpacing;
        Height = _lineCount * look.Size * Fonts.LineHeight + (_lineCount - 1) * _lineSpacing;
    }

    /// <summary>Letters that stand without gaps leave single ones in the last line. So all lines are made about as long as that one can be.</summary>
    private void Even(ReadOnlySpan<char> text, Fonts fonts, in TextLook look, in TextRules rules)
    {
        const int Steps = 5;
        int lines = _lineCount;
        if (rules.WrapWidth <= 0 || lines < 2 || text.IndexOfAnyInRange('\u3400', '\u9fff') < 0)
        {
            return;
        }

        float most = rules.WrapWidth / _scale;
        float least = most / 2;
        for (int step = 0; step < Steps; step++)
        {
            float middle = (least + most) / 2;
            Lay(text, fonts, look, rules, middle);
            (least, most) = _lineCount > lines || Width > middle ? (middle, most) : (least, middle);
        }

        Lay(text, fonts, look, rules, most);
    }

    private void Add(char c, Fonts fonts, float size, Color? tint, in TextRules rules)
    {
        float advance = fonts.Advance(c) * size;
        float room = rules.Cell > 0 && char.IsAsciiDigit(c) ? rules.Cell * size : advance;
        _letters[_count++] = new Letter { Char = c, X = _x + (room - advance) / 2, Line = _lineCount, Size = size, Tint = tint };
        _x += room + rules.Spacing;
        if (c == ' ' || !fonts.IsLatin(c))
        {
            _lastBreak = _count;
        }
    }

    /// <summary>Takes the end of a line that has grown too long down to a new one.</summary>
    private void Break(Fonts fonts)
    {
        int from = BreakingPoint(fonts);
        float moved = _letters[from].X;
        EndLine(moved, from);
        for (int i = from; i < _count; i++)
        {
            _letters[i].X -= moved;
            _letters[i].Line = _lineCount;
        }

        _x -= moved;
    }

    private int BreakingPoint(Fonts fonts)
    {
        int from = _lastBreak > _lineStart && _lastBreak < _count ? _lastBreak : _count - 1;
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
        if (_lineCount == _lineWidths.Length)
        {
            Array.Resize(ref _lineWidths, _lineCount * 2);
        }

        _lineWidths[_lineCount++] = Math.Max(0, width);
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

    private struct Part
    {
        public int Texture;
        public float X0;
        public float Y0;
        public float X1;
        public float Y1;
        public float U0;
        public float V0;
        public float U1;
        public float V1;
        public Color? Tint;
    }

    private struct Letter
    {
        public char Char;
        public float X;
        public int Line;
        public float Size;
        public Color? Tint;
        public Glyph Glyph;
    }
}
