/*
 * Caches letters as rectangles on big textures. Picture looks a letter up and, on a miss, has Draw
 * paint its edge and face and Place copy both to the next free spot. Prepare runs before a frame
 * and may throw all pages away, which raises Version: glyphs handed out earlier then point at
 * deleted pages.
 */
using Kavora.Host;

namespace Kavora.Desktop;

/// <summary>Styled letters, each drawn on its first use onto pages that the graphics card keeps.</summary>
public sealed class GlyphPages : IGlyphPages
{
    /// <summary>Letters on fractions of a pixel stay sharp when they are drawn larger than they are shown.</summary>
    private const float Oversize = 2;
    private const float MostScale = 4;
    private const float ScaleStep = .5f;

    /// <summary>Large, so that the texts of a screen share a page and are drawn in few commands.</summary>
    private const int Side = 2048;
    private const int MostPages = 4;

    private readonly GlTextures _textures;
    private readonly Task<Typefaces> _typefaces;
    private readonly Dictionary<(TextLook Look, char Letter), Glyph> _known = [];
    private float _scale = Oversize;
    /// <summary>
    /// Pages are numbered from 1 and their textures from -1 downwards; the highest number is the
    /// page being filled.
    /// </summary>
    private int _pages;
    /// <summary>
    /// Where the next picture goes on the current page; _rowHeight is the tallest picture in the
    /// row so far.
    /// </summary>
    private int _x;
    private int _y;
    private int _rowHeight;
    private bool _isCrowded;

    internal GlyphPages(GlTextures textures, Task<Typefaces> typefaces)
    {
        _textures = textures;
        _typefaces = typefaces;
    }

    public int Version { get; private set; } = 1;

    public Glyph Picture(in TextLook look, char letter)
    {
        if (!_known.TryGetValue((look, letter), out var glyph))
        {
            glyph = Draw(look, letter);
            _known[(look, letter)] = glyph;
        }

        return glyph;
    }

    /// <summary>
    /// Only marks the pages. They are emptied by the next Prepare, so glyphs in use stay valid
    /// until then.
    /// </summary>
    public void Tidy() => _isCrowded = _pages > 1;

    /// <summary>Before a frame: follows the window's density, and starts anew when too many pages are full.</summary>
    internal void Prepare(float density)
    {
        // Rounds up to half steps, so small changes of density keep the pages: 1.1 gives 2.2, then
        // 2.5. From a density of 2 on it stays at 4.
        float scale = Math.Min(MostScale, MathF.Ceiling(density * Oversize / ScaleStep) * ScaleStep);
        if (scale == _scale && _pages <= MostPages && !_isCrowded)
        {
            return;
        }

        // The place on the page need not be reset here: with no pages left, FindRoom opens a new
        // one and starts at its corner.
        for (; _pages > 0; _pages--)
        {
            _textures.Delete(-_pages);
        }

        _scale = scale;
        _isCrowded = false;
        _known.Clear();
        Version++;
    }

    private Glyph Draw(in TextLook look, char letter)
    {
        // Waits for the fonts if they are still loading. A failure to load them surfaces here.
        using var path = GlyphPainter.Outline(_typefaces.Result, letter, look.Size * _scale);
        using var edge = GlyphPainter.Line(path, look, _scale);
        using var face = GlyphPainter.Fill(path, look, _scale);
        return new Glyph(Place(edge), Place(face));
    }

    private GlyphPart Place(GlyphPicture? picture)
    {
        if (picture is null)
        {
            // A letter without ink, or without an edge, takes no room on a page.
            return default;
        }

        int width = Math.Min(Side, picture.Bitmap.Width);
        int height = Math.Min(Side, picture.Bitmap.Height);
        FindRoom(width, height);
        _textures.Put(-_pages, 0, _x, _y, picture.Bitmap.Width, picture.Bitmap.Height, picture.Bitmap.GetPixels());
        const float side = Side;
        // Turns picture pixels, Y down, into units of the look's size, Y up. At scale 2 a top of
        // -42 and a height of 52 give -5 for the foot and 21 for the top. The last four values are
        // shares of the page's side.
        var part = new GlyphPart(
            -_pages,
            picture.Left / _scale,
            -(picture.Top + height) / _scale,
            (picture.Left + width) / _scale,
            -picture.Top / _scale,
            _x / side,
            _y / side,
            (_x + width) / side,
            (_y + height) / side);
        _x += width;
        _rowHeight = Math.Max(_rowHeight, height);
        return part;
    }

    /// <summary>
    /// Fills rows from left to right, then opens a new page. At _x 2000 a width of 60 would reach
    /// 2060, past 2048, so a row begins below the tallest picture. Neither side may exceed Side, or
    /// even a blank page would be too small.
    /// </summary>
    private void FindRoom(int width, int height)
    {
        if (_pages > 0 && _x + width > Side)
        {
            _x = 0;
            _y += _rowHeight;
            _rowHeight = 0;
        }

        if (_pages > 0 && _y + height <= Side)
        {
            return;
        }

        _pages++;
        _x = _y = _rowHeight = 0;
        _textures.CreateBlank(-_pages, Side);
    }
}
