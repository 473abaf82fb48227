/*
 * Turns laid lines into a list of textured quads. Place lays the text through TextLines and
 * settles the scale, and must come before Draw. Draw builds the quads only when they are out of
 * date, either after Place or when the glyph pages change their version. The quads are relative to
 * the box, so moving the box or changing the label's colour needs no rebuild; a new alignment
 * across does, and therefore needs Place first.
 */
namespace Kavora.Host;

/// <summary>A label's text as it is drawn: fitted into its room and kept until text or look change.</summary>
internal sealed class TextLayout
{
    private readonly TextLines _lines = new();

    /// <summary>What is drawn, in its order: counted from the box's edge or middle, and from the first base line.</summary>
    private Part[] _parts = [];
    private int _partCount;
    private float _scale = 1;
    private float _lineSpacing;
    /// <summary>
    /// The page version that the parts were built from; -1 makes the next Draw build them anew.
    /// </summary>
    private int _version = -1;

    /// <summary>The text's width before fitting; so is the height.</summary>
    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>The text's width after fitting.</summary>
    public float DrawnWidth => Width * _scale;

    public void Place(ReadOnlySpan<char> text, Fonts fonts, in TextLook look, in TextRules rules)
    {
        (_version, _scale, _lineSpacing) = (-1, 1, rules.LineSpacing);
        _lines.Lay(text, fonts, look, rules, rules.WrapWidth);
        // When the text must also fit a width, evening the lines waits until WrapSmaller has found
        // the final scale.
        if (rules.FitWidth <= 0)
        {
            _lines.LayEvenly(text, fonts, look, rules, rules.WrapWidth);
        }

        (Width, Height) = (_lines.Width, _lines.Height);
        if (rules.FitWidth > 0 && rules.WrapWidth > 0)
        {
            WrapSmaller(text, fonts, look, rules);
        }
        else if (rules.FitWidth > 0)
        {
            // The tighter limit wins: width 380 with edge 20 into 300 gives .75, height 50 into 40
            // gives .8, so the scale is .75. Text is never enlarged, and it can still stick out
            // once LeastScale is reached. LeastScale must not exceed 1, or Clamp throws.
            float fits = Math.Min(rules.FitWidth / (Width + look.RealEdge), rules.FitHeight > 0 ? rules.FitHeight / Height : 1);
            _scale = Math.Clamp(fits, rules.LeastScale, 1);
        }
    }

    public void Draw(Pen pen, IGlyphPages pages, in TextLook look, in Rect box, Align align, AlignY alignY, in Color color)
    {
        if (_version != pages.Version)
        {
            Compose(pages, look, align);
        }

        float cap = look.Size * Fonts.CapHeight * _scale;
        // From the top of the first line's capitals to the last base line. Two lines of size 100
        // at scale 1, with no extra spacing, give 118 + 70 = 188; in the middle the base lines
        // then lie 24 above and 94 below the centre.
        float block = (_lines.Count - 1) * LineStep(look) + cap;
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
            // A letter coloured by a tag is still multiplied by the label's colour; outlines carry
            // no tint and take the label's alone.
            uint own = part.Tint is { } tinted ? pen.Tint(tinted * color) : tint;
            pen.Quad(part.Texture, x + part.X0, y + part.Y0, x + part.X1, y + part.Y1, part.U0, part.V0, part.U1, part.V1, own);
        }
    }

    /// <summary>Smaller letters leave room for more of them in a line, so the lines are laid anew at each size.</summary>
    private void WrapSmaller(ReadOnlySpan<char> text, Fonts fonts, in TextLook look, in TextRules rules)
    {
        float edge = look.RealEdge;
        // Half a pixel over the limit is let pass, so that rounding does not cost another step.
        while (_scale > rules.LeastScale
            && (_lines.Width * _scale + edge > rules.FitWidth + .5f || rules.FitHeight > 0 && _lines.Height * _scale > rules.FitHeight + .5f))
        {
            _scale -= .04f;
            // Lines are measured before scaling, so the limit grows as letters shrink: 300 pixels
            // at scale .6 hold 500 unscaled ones.
            _lines.Lay(text, fonts, look, rules, rules.WrapWidth / _scale);
        }

        // LayEvenly starts from the line count of the last Lay, which had this same width, even if
        // the loop never ran.
        _lines.LayEvenly(text, fonts, look, rules, rules.WrapWidth / _scale);
    }

    private float LineStep(in TextLook look) => (look.Size * Fonts.LineHeight + _lineSpacing) * _scale;

    /// <summary>Outlines, then faces, each page after page: letters that take turns between two pages would cost a command each.</summary>
    private void Compose(IGlyphPages pages, in TextLook look, Align align)
    {
        // Noted before any picture is asked for: if asking changes the version, the next Draw
        // builds again.
        _version = pages.Version;
        (int first, int last) = (short.MaxValue, short.MinValue);
        var letters = _lines.Letters;
        foreach (ref var letter in letters)
        {
            // Pictures are asked for at the letter's size before fitting, and List applies the
            // scale. A space keeps texture 0, which List passes over.
            letter.Glyph = letter.Char == ' ' ? default : pages.Picture(look with { Size = letter.Size }, letter.Char);
            NotePage(letter.Glyph.Edge.Texture);
            NotePage(letter.Glyph.Face.Texture);
        }

        _partCount = 0;
        // Each letter gives at most an edge and a face. Sizing by Room instead of the letter count
        // means a new array is needed only when the text outgrows it.
        if (_parts.Length < 2 * letters.Length)
        {
            _parts = new Part[2 * _lines.Room];
        }

        float step = LineStep(look);
        // With no picture at all, first stays above last and neither loop runs. A look without an
        // edge skips the outlines.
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
        foreach (ref readonly var letter in _lines.Letters)
        {
            var picture = isFace ? letter.Glyph.Face : letter.Glyph.Edge;
            if (picture.Texture == 0 || picture.Texture != page)
            {
                continue;
            }

            float width = align switch
            {
                Align.Left => 0,
                Align.Right => _lines.WidthOf(letter.Line),
                _ => _lines.WidthOf(letter.Line) / 2,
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
}
