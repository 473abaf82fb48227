/*
 * Turns a letter into the pictures that GlyphPages stores. Outline fetches the letter's path,
 * which Line and Fill then share: Line strokes it for the edge and its drop, Fill paints the
 * gradient. Both hand their drawing to GlyphPicture.Draw, which runs it at once, so the paints may
 * be disposed of on return.
 */
using Kavora.Host;
using SkiaSharp;

namespace Kavora.Desktop;

/// <summary>Draws one styled letter as two pictures: its outline with a lower copy, and its face.</summary>
internal static class GlyphPainter
{
    /// <summary>The face's gradient runs from this part of the size above the base line to the next one below it, for all letters alike.</summary>
    private const float GradientTop = .76f;
    private const float GradientFoot = .08f;

    /// <summary>
    /// Places run from 0 at the gradient's top to 1 at its foot. A Face without an entry here makes
    /// Fill throw.
    /// </summary>
    private static readonly Dictionary<Face, (SKColor[] Colours, float[] Places)> Gradients = new()
    {
        [Face.White] = ([new(0xFF, 0xFF, 0xFF), new(0xEB, 0xD3, 0xFF)], [.2f, 1]),
        [Face.Gold] = ([new(0xFF, 0xFB, 0xE0), new(0xFF, 0xD2, 0x3C), new(0xF0, 0x8A, 0x00)], [.1f, .5f, .95f]),
        [Face.Cream] = ([new(0xFF, 0xE9, 0xA8), new(0xFF, 0xE9, 0xA8)], [0, 1]),
        [Face.Plain] = ([SKColors.White, SKColors.White], [0, 1]),
    };

    /// <summary>
    /// The caller disposes of the path. A letter without a shape gives an empty one, for which no
    /// picture is drawn.
    /// </summary>
    public static SKPath Outline(Typefaces typefaces, char letter, float size)
    {
        using var latin = Font(typefaces.Latin, size);
        ushort glyph = latin.GetGlyph(letter);
        // Glyph 0 means that the font lacks the letter.
        if (glyph != 0)
        {
            return latin.GetGlyphPath(glyph) ?? new SKPath();
        }

        using var chinese = Font(typefaces.Chinese, size);
        return chinese.GetGlyphPath(chinese.GetGlyph(letter)) ?? new SKPath();
    }

    public static GlyphPicture? Line(SKPath path, in TextLook look, float scale)
    {
        float width = look.RealEdge * scale;
        float drop = look.RealDrop * scale;
        // Without an edge there is no drop either.
        if (width <= 0)
        {
            return null;
        }

        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round,
            Color = new SKColor(0xFF000000 | look.Line),
        };
        // Half of the stroke lies outside the path, so an edge of 3 at scale 2 is 6 wide and needs
        // 3 more pixels on each side. The drop needs room only below.
        return GlyphPicture.Draw(path, width / 2, drop, canvas =>
        {
            canvas.DrawPath(path, paint);
            canvas.Translate(0, drop);
            canvas.DrawPath(path, paint);
        });
    }

    public static GlyphPicture? Fill(SKPath path, in TextLook look, float scale)
    {
        float size = look.Size * scale;
        var (colours, places) = Gradients[look.Face];
        // At size 100 the gradient runs from 76 above the base line to 8 below it, and place .2
        // lies 59.2 above. Clamp carries the end colours on beyond both.
        using var shader = SKShader.CreateLinearGradient(new(0, -size * GradientTop), new(0, size * GradientFoot), colours, places, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        return GlyphPicture.Draw(path, 0, 0, canvas => canvas.DrawPath(path, paint));
    }

    private static SKFont Font(SKTypeface typeface, float size) => new(typeface, size) { Hinting = SKFontHinting.None, Subpixel = true };
}
