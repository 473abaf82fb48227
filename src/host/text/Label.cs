using System.Globalization;

namespace Kavora.Host;

public enum Align : byte
{
    Middle,
    Left,
    Right,
}

public enum AlignY : byte
{
    Middle,
    Top,
    Foot,
}

/// <summary>
/// Text in a rectangle. Outlines of everything are drawn first, faces over them, so that no letter bites into its neighbour.
/// Numbers can be set without making a string.
/// </summary>
public class Label : Visual
{
    private readonly TextLayout _layout = new();
    private char[] _text = new char[16];
    private int _length;
    private string? _given;
    private TextLook _look;
    private Align _align;
    private AlignY _alignY;
    private bool _wraps;
    private bool _rich;
    private float _fit;
    private float _cell;
    private float _spacing;
    private float _lineSpacing;
    private float _leastScale = .4f;
    private float _placedWidth;
    private float _placedHeight;
    private bool _stale = true;

    public Label(Node node, TextLook look)
        : base(node) => _look = look;

    /// <summary>Gives back the very string that it was given.</summary>
    public string Text
    {
        get => _given ??= new string(_text, 0, _length);
        set
        {
            Set(value);
            _given = value;
        }
    }

    public bool IsEmpty => _length == 0;

    public TextLook Look
    {
        get => _look;
        set => Change(ref _look, value);
    }

    public Align Align
    {
        get => _align;
        set => Change(ref _align, value);
    }

    public AlignY AlignY
    {
        get => _alignY;
        set => Change(ref _alignY, value);
    }

    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wraps
    {
        get => _wraps;
        set => Change(ref _wraps, value);
    }

    /// <summary>Reads colour and size tags: &lt;color=#FFD23C&gt;, &lt;size=40&gt;.</summary>
    public bool Rich
    {
        get => _rich;
        set => Change(ref _rich, value);
    }

    /// <summary>Shrinks to this width; 0 leaves the size alone, below zero takes the rectangle's own width and height.</summary>
    public float FitWidth
    {
        get => _fit;
        set => Change(ref _fit, value);
    }

    /// <summary>Digits stand in cells of this part of the size, for numbers that run.</summary>
    public float Cell
    {
        get => _cell;
        set => Change(ref _cell, value);
    }

    public float Spacing
    {
        get => _spacing;
        set => Change(ref _spacing, value);
    }

    /// <summary>Pixels more between two lines.</summary>
    public float LineSpacing
    {
        get => _lineSpacing;
        set => Change(ref _lineSpacing, value);
    }

    /// <summary>How far fitting may shrink.</summary>
    public float LeastScale
    {
        get => _leastScale;
        set => Change(ref _leastScale, value);
    }

    /// <summary>Strikes a line of text out, behind its letters; clear strokes are not drawn.</summary>
    public Color Stroke { get; set; } = Color.Clear;

    /// <summary>Width moved per height.</summary>
    public float Lean { get; set; }

    /// <summary>Width of the longest line at the look's size, before fitting.</summary>
    public float PreferredWidth
    {
        get
        {
            Place();
            return _layout.Width;
        }
    }

    /// <summary>Height of all lines at the look's size, before fitting.</summary>
    public float PreferredHeight
    {
        get
        {
            Place();
            return _layout.Height;
        }
    }

    /// <summary>The sprite that the text is written on.</summary>
    internal Sprite? Below { get; set; }

    internal override bool IsBlank => _length == 0 || Below is { IsSmeared: true } || base.IsBlank;

    public void Set(ReadOnlySpan<char> text)
    {
        if (text.SequenceEqual(_text.AsSpan(0, _length)))
        {
            return;
        }

        if (text.Length > _text.Length)
        {
            _text = new char[text.Length * 2];
        }

        text.CopyTo(_text);
        _length = text.Length;
        _given = null;
        _stale = true;
    }

    /// <summary>An amount with separators: 1,234,567.</summary>
    public void Set(decimal amount)
    {
        Span<char> text = stackalloc char[48];
        amount.TryFormat(text, out int length, "N0", CultureInfo.InvariantCulture);
        Set(text[..length]);
    }

    public override void Draw(Pen pen)
    {
        Place();
        if (World.Platform.Glyphs is { } pages)
        {
            if (Lean != 0)
            {
                pen.Skew(Lean);
            }

            if (Stroke.A > 0)
            {
                DrawStroke(pen);
            }

            _layout.Draw(pen, pages, _look, Node.Box, _align, _alignY, Color);
        }
    }

    /// <summary>Draws the stroke. It sticks out on both sides, so that it is seen and the digits can still be read.</summary>
    private void DrawStroke(Pen pen)
    {
        const float Beside = .75f;
        const float Thick = .2f;
        var box = Node.Box;
        float width = _layout.DrawnWidth;
        float left = _align switch
        {
            Align.Left => box.X,
            Align.Right => box.Right - width,
            _ => box.CenterX - width / 2,
        };
        float beside = Beside * _look.Size;
        float thick = Thick * _look.Size;
        pen.Quad(World.Art.White, new Rect(left - beside, box.CenterY - thick / 2, width + 2 * beside, thick), pen.Tint(Stroke * Color));
    }

    private void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            _stale = true;
        }
    }

    private void Place()
    {
        var size = Node.Size;
        if (!_stale && (size.X == _placedWidth && size.Y == _placedHeight || !_wraps && _fit >= 0))
        {
            return;
        }

        _stale = false;
        _placedWidth = size.X;
        _placedHeight = size.Y;
        var rules = new TextRules(_wraps ? size.X : 0, _fit < 0 ? size.X : _fit, _fit < 0 ? size.Y : 0, _leastScale, _cell, _spacing, _lineSpacing, _rich, _align == Align.Middle);
        _layout.Place(_text.AsSpan(0, _length), World.Fonts, _look, rules);
    }
}
