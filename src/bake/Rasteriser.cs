/*
 * Renders an SVG drawing and its movable parts into bitmaps. The public Draw picks the scale,
 * draws the whole, then draws each part on a canvas of full size and cuts it down to its visible
 * pixels. Boxes are in pixels, while pivots and offsets are divided by the scale and handed on in
 * units.
 */
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Kavora.Bake;

/// <summary>Draws SVG files at two pixels a unit, for sharp pictures in large windows.</summary>
public static class Rasteriser
{
    /// <summary>What is larger fills the screen: soft backdrops, for which one pixel a unit is enough.</summary>
    const float LargestSharpArea = 600_000;

    /// <summary>The whole picture, and each of its movable parts cut out.</summary>
    public static (Picture Whole, IReadOnlyList<PartPicture> Parts) Draw(SvgFile svg, string name)
    {
        // 1000 by 600 is exactly the limit and still gets two pixels a unit; 1001 by 600 gets one.
        bool screen = svg.Width * svg.Height > LargestSharpArea;
        int scale = screen ? 1 : 2;
        var whole = new Picture(name, Draw(svg, svg.Drawing, scale), scale, svg.Cuts, screen ? PageKind.Screen : PageKind.Whole);

        var parts = new List<PartPicture>();
        foreach (var part in PicturePart.Find(svg))
        {
            using var bitmap = Draw(svg, part.Drawing, scale);
            var box = VisibleBox(bitmap);
            // A part that leaves no pixel is dropped.
            if (box.IsEmpty) continue;

            // Taken before the box grows, since clipping at the picture's edge would shift the
            // middle: at scale 2 a box from 0 to 40 gives 10, but grown and clipped to 0 to 42 it
            // would give 10.5.
            float pivotX = part.PivotX ?? (box.Left + box.Right) / 2f / scale;
            float pivotY = part.PivotY ?? (box.Top + box.Bottom) / 2f / scale;

            // An empty edge keeps the outline smooth when the part turns.
            box.Inflate(scale, scale);
            box.Intersect(new SKRectI(0, 0, bitmap.Width, bitmap.Height));
            using var cutOut = new SKBitmap();
            bitmap.ExtractSubset(cutOut, box);
            // The subset shares its pixels with the full bitmap, which is disposed after this
            // round, so the picture needs a copy.
            var picture = new Picture($"{name}#{part.Name}", cutOut.Copy(), scale, [0, 0, 0, 0], screen ? PageKind.Screen : PageKind.Part);
            parts.Add(new PartPicture(name, part.Name, picture, pivotX, pivotY, (float)box.Left / scale, (float)box.Top / scale));
        }
        return (whole, parts);
    }

    static SKBitmap Draw(SvgFile svg, XDocument drawing, int scale)
    {
        using var document = new SKSvg();
        var picture = document.FromSvg(drawing.ToString(SaveOptions.DisableFormatting)) ?? throw new BakeException(svg.Name, "cannot be drawn");
        var bitmap = new SKBitmap((int)MathF.Ceiling(svg.Width * scale), (int)MathF.Ceiling(svg.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(scale);
        canvas.Translate(-picture.CullRect.Left, -picture.CullRect.Top);
        canvas.DrawPicture(picture);
        return bitmap;
    }

    static SKRectI VisibleBox(SKBitmap bitmap)
    {
        int left = bitmap.Width, top = bitmap.Height, right = 0, bottom = 0;
        var pixels = bitmap.GetPixelSpan();
        for (int y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.RowBytes, bitmap.Width * 4);
            // Searches bytes, four to a pixel: a first hit at byte 13 means pixel 3. Fully
            // transparent pixels are all zero because the colours are premultiplied.
            int first = row.IndexOfAnyExcept((byte)0);
            if (first < 0) continue;

            left = Math.Min(left, first / 4);
            right = Math.Max(right, row.LastIndexOfAnyExcept((byte)0) / 4 + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }
        // Right and bottom are exclusive, so a single pixel at 3,5 gives 3,5,4,6, and right is 0
        // only if nothing was found.
        return right == 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }
}
