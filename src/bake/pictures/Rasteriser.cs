/*
 * Turns an SVG drawing into bitmaps: the whole, its movable parts, or strips of a very wide one.
 * The public Draw picks scale and kind by size, then uses Slice, CutOut or the whole, depending on
 * width and on the source's cut. They all draw through the private Draw, which makes a full-size
 * bitmap, and VisibleBox finds the area worth keeping. Boxes are in pixels but pivots and offsets
 * in units, so the code divides by the scale between them.
 */
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Kavora.Bake;

/// <summary>Draws SVG files at two pixels a unit, for sharp pictures in large windows.</summary>
public static class Rasteriser
{
    /// <summary>What is larger fills the screen: soft backdrops, for which one pixel a unit is enough.</summary>
    private const float LargestSharpArea = 600_000;

    /// <summary>At two pixels a unit a page has no room for more.</summary>
    private const float LargestSharpWidth = 1280;

    private const int WidestPart = 2048;

    /// <summary>What the source asks for: the whole picture, and each of its movable parts cut out.</summary>
    public static DrawnPicture Draw(SvgFile svg, ArtSource source)
    {
        // Only what passes a limit counts: 1000 by 600 is exactly 600,000 and still gets two
        // pixels a unit.
        bool screen = svg.Width > LargestSharpWidth || svg.Width * svg.Height > LargestSharpArea;
        int scale = screen ? 1 : 2;
        var size = new SKSize(svg.Width, svg.Height);
        // Comes before the cut is looked at, so a picture this wide is sliced whatever the source
        // asks for.
        if (svg.Width > WidestPart)
        {
            return new DrawnPicture(source.Name, size, null, Slice(svg, source));
        }

        var parts = source.Cut == PictureCut.Trimmed ? [] : CutOut(svg, source, scale, screen ? PageKind.Screen : PageKind.Part);
        // Without any visible part the figure falls through and is drawn whole, then trimmed.
        if (source.Cut == PictureCut.Parts && parts.Count > 0)
        {
            return new DrawnPicture(source.Name, size, null, parts);
        }

        var whole = new Picture(source.Name, Draw(svg, svg.Drawing, scale), scale, svg.Cuts, screen ? PageKind.Screen : PageKind.Whole) { Form = source.Form };
        return new DrawnPicture(source.Name, size, source.Cut == PictureCut.WholeAndParts ? whole : Trim(whole, size), parts);
    }

    /// <summary>A land of several screens has no room on a page and comes in strips.</summary>
    private static List<PartPicture> Slice(SvgFile svg, ArtSource source)
    {
        using var whole = Draw(svg, svg.Drawing, 1);
        var parts = new List<PartPicture>();
        // The last strip takes what is left: 4500 pixels give strips of 2048, 2048 and 404.
        for (int x = 0; x < whole.Width; x += WidestPart)
        {
            var box = new SKRectI(x, 0, Math.Min(x + WidestPart, whole.Width), whole.Height);
            using var strip = new SKBitmap();
            whole.ExtractSubset(strip, box);
            string name = FormattableString.Invariant($"strip-{parts.Count}");
            // The subset shares the pixels of whole, which is disposed on return, so the strip
            // needs a copy.
            var picture = new Picture($"{source.Name}#{name}", strip.Copy(), 1, [0, 0, 0, 0], PageKind.Screen) { Form = source.Form };
            parts.Add(new PartPicture(source.Name, name, picture, box.MidX, box.MidY, x, 0));
        }

        return parts;
    }

    private static Picture Trim(Picture whole, SKSize size)
    {
        var box = VisibleBox(whole.Bitmap);
        // The picture stays as it is when it is empty, has a cut above 0 or reaches all its edges.
        // This must be settled before the using below, which disposes its bitmap.
        if (box.IsEmpty || whole.Cuts.Any(cut => cut > 0) || box.Size == whole.Bitmap.Info.Size)
        {
            return whole;
        }

        using var bitmap = whole.Bitmap;
        using var cutOut = new SKBitmap();
        bitmap.ExtractSubset(cutOut, box);
        // Only the corner comes from the box; the size is that of the untrimmed picture. A box
        // that starts at pixel 20 gives 10 at scale 2.
        return whole with { Bitmap = cutOut.Copy(), Trim = SKRect.Create((float)box.Left / whole.Scale, (float)box.Top / whole.Scale, size.Width, size.Height) };
    }

    private static List<PartPicture> CutOut(SvgFile svg, ArtSource source, int scale, PageKind kind)
    {
        var parts = new List<PartPicture>();
        foreach (var part in PicturePart.Find(svg))
        {
            using var bitmap = Draw(svg, part.Drawing, scale);
            var box = VisibleBox(bitmap);
            if (box.IsEmpty)
            {
                continue;
            }

            // Without a pivot in the list the middle of the visible box serves, taken before the
            // box grows: pixels 40 to 100 give 35 at scale 2.
            float pivotX = part.PivotX ?? (box.Left + box.Right) / 2f / scale;
            float pivotY = part.PivotY ?? (box.Top + box.Bottom) / 2f / scale;

            // An empty edge keeps the outline smooth when the part turns.
            box.Inflate(scale, scale);
            // The grown box may pass the bitmap's edges, where there is nothing to cut out.
            box.Intersect(new SKRectI(0, 0, bitmap.Width, bitmap.Height));
            using var cutOut = new SKBitmap();
            bitmap.ExtractSubset(cutOut, box);
            var picture = new Picture($"{source.Name}#{part.Name}", cutOut.Copy(), scale, [0, 0, 0, 0], kind) { Form = source.Form };
            parts.Add(new PartPicture(source.Name, part.Name, picture, pivotX, pivotY, (float)box.Left / scale, (float)box.Top / scale));
        }

        return parts;
    }

    private static SKBitmap Draw(SvgFile svg, XDocument drawing, int scale)
    {
        using var document = new SKSvg();
        // Formatting would add white space, which could show in text elements.
        var picture = document.FromSvg(drawing.ToString(SaveOptions.DisableFormatting)) ?? throw new BakeException(svg.Name, "cannot be drawn");
        var bitmap = new SKBitmap((int)MathF.Ceiling(svg.Width * scale), (int)MathF.Ceiling(svg.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(scale);
        // Moves the corner of the picture's bounds to 0,0, in units because the scale is already
        // set.
        canvas.Translate(-picture.CullRect.Left, -picture.CullRect.Top);
        canvas.DrawPicture(picture);
        return bitmap;
    }

    private static SKRectI VisibleBox(SKBitmap bitmap)
    {
        int left = bitmap.Width, top = bitmap.Height, right = 0, bottom = 0;
        var pixels = bitmap.GetPixelSpan();
        for (int y = 0; y < bitmap.Height; y++)
        {
            // In premultiplied colour a fully transparent pixel is four zero bytes, so any other
            // byte means something visible. RowBytes steps over padding, if there is some.
            var row = pixels.Slice(y * bitmap.RowBytes, bitmap.Width * 4);
            int first = row.IndexOfAnyExcept((byte)0);
            if (first < 0)
            {
                continue;
            }

            // Bytes become pixels, with right and bottom one past the last: bytes 43 to 83 give
            // left 10 and right 21.
            left = Math.Min(left, first / 4);
            right = Math.Max(right, row.LastIndexOfAnyExcept((byte)0) / 4 + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }

        // A visible pixel makes right at least 1, so 0 means that none was found.
        return right == 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }
}
