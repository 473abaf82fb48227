/*
 * Packs pictures onto textures and turns each texture into PNG bytes. The static Pack groups the
 * pictures by kind and form, and PackTightly tries several page widths for a group, filling the
 * pages through Skyline. A finished Page holds sizes and positions; its pixels are drawn when Png
 * is called, where isChinese chooses the bitmaps. Copy relies on the gaps that packing left round
 * the pictures.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kavora.Bake;

/// <summary>One texture with many pictures.</summary>
public sealed class Page(PageKind kind, PageForm form, int width, int height, IReadOnlyList<PlacedPicture> pictures)
{
    private const int MaxWidth = 2624;
    private const int MaxHeight = 2048;
    private const int WidthStep = 32;
    private const int Gap = 8;
    /// <summary>
    /// Half the gap belongs to each neighbour, so the repeated edges of two pictures 8 pixels apart
    /// meet without overlap.
    /// </summary>
    private const int Border = Gap / 2;

    public int Width { get; } = width;
    public int Height { get; } = height;
    public bool Mips { get; } = kind != PageKind.Screen;
    public bool HasWords { get; } = kind == PageKind.Worded;
    public PageForm Form { get; } = form;
    public IReadOnlyList<PlacedPicture> Pictures { get; } = pictures;

    public static IReadOnlyList<Page> Pack(IEnumerable<Picture> pictures)
    {
        // Large pictures go first, while there is room for them. The name settles ties, whatever
        // the order of the input.
        var sorted = pictures.OrderByDescending(picture => Math.Max(picture.Bitmap.Width, picture.Bitmap.Height))
            .ThenByDescending(picture => picture.Bitmap.Height).ThenBy(picture => picture.Name, StringComparer.Ordinal);
        return [.. sorted.GroupBy(picture => (picture.Kind, picture.Form)).OrderBy(group => group.Key).SelectMany(group => PackTightly(group.Key, [.. group]))];
    }

    /// <summary>Tries pages of many widths and keeps those that take the least memory.</summary>
    private static List<Page> PackTightly((PageKind Kind, PageForm Form) group, IReadOnlyList<Picture> pictures)
    {
        var widest = pictures.MaxBy(picture => picture.Bitmap.Width)!;
        int tallest = pictures.Max(picture => picture.Bitmap.Height);
        // A gap is needed on both sides. This check also ensures that the loop below tries at
        // least one width and that an empty page can take any picture of the group.
        if (widest.Bitmap.Width + 2 * Gap > MaxWidth || tallest + 2 * Gap > MaxHeight)
        {
            throw new BakeException(widest.Name, "is larger than a page");
        }

        var tries = new List<List<Page>>();
        // Runs from 2624 down to 1344 at the least. MinBy takes the first of equals, so the wider
        // try wins a tie.
        for (int width = MaxWidth; width >= widest.Bitmap.Width + 2 * Gap && width > MaxWidth / 2; width -= WidthStep)
        {
            tries.Add(Pack(group, pictures, width));
        }

        return tries.MinBy(pages => pages.Sum(page => page.Width * page.Height))!;
    }

    private static List<Page> Pack((PageKind Kind, PageForm Form) group, IReadOnlyList<Picture> pictures, int pageWidth)
    {
        var pages = new List<Page>();
        var waiting = pictures;
        while (waiting.Count > 0)
        {
            // The skyline is one gap short, and each box holds a gap before its picture. Hence at
            // least 8 pixels stay free at the page's edges and between pictures.
            var skyline = new Skyline(pageWidth - Gap, MaxHeight - Gap);
            var placed = new List<PlacedPicture>();
            var left = new List<Picture>();
            foreach (var picture in waiting)
            {
                if (skyline.Place(picture.Bitmap.Width + Gap, picture.Bitmap.Height + Gap) is { } place)
                {
                    placed.Add(new PlacedPicture(picture, place.X + Gap, place.Y + Gap));
                }
                else
                {
                    left.Add(picture);
                }
            }

            int width = placed.Max(place => place.X + place.Picture.Bitmap.Width) + Gap;
            int height = placed.Max(place => place.Y + place.Picture.Bitmap.Height) + Gap;
            pages.Add(new Page(group.Kind, group.Form, RoundUp(width), RoundUp(height), placed));
            waiting = left;
        }

        return pages;
    }

    /// <summary>
    /// Up to the next multiple of 16: 1001 becomes 1008, and 1008 stays. Both page limits are
    /// multiples of 16, so rounding cannot pass them, and half a size is a whole number.
    /// </summary>
    private static int RoundUp(int size) => (size + 15) & ~15;

    /// <summary>The whole page and, for small windows, the same at half its size.</summary>
    public (byte[] Whole, byte[]? Half) Png(bool isChinese)
    {
        using var sheet = Draw(isChinese);
        if (!Mips)
        {
            return (Png(sheet), null);
        }

        using var half = new SKBitmap(sheet.Info.WithSize(Width / 2, Height / 2));
        sheet.ScalePixels(half, new SKSamplingOptions(SKFilterMode.Linear));
        return (Png(sheet), Png(half));
    }

    private static byte[] Png(SKBitmap sheet)
    {
        using var image = sheet.PeekPixels();
        using var data = image.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 6))!;
        return data.ToArray();
    }

    private SKBitmap Draw(bool isChinese)
    {
        var sheet = new SKBitmap(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        // A pixel is handled as one uint, which needs four bytes a pixel and rows without padding.
        var pixels = MemoryMarshal.Cast<byte, uint>(sheet.GetPixelSpan());
        pixels.Clear();
        foreach (var place in Pictures)
        {
            // A Chinese bitmap must be as large as Bitmap, whose size alone decided the place.
            Copy((isChinese ? place.Picture.Chinese : null) ?? place.Picture.Bitmap, place.X, place.Y, pixels);
        }

        return sheet;
    }

    /// <summary>Repeats the edge pixels outside the picture, so that neither filtering nor smaller levels mix in its neighbours.</summary>
    private void Copy(SKBitmap bitmap, int x, int y, Span<uint> page)
    {
        int width = bitmap.Width;
        int height = bitmap.Height;
        var source = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        // The four rows above and below are clamped to the first and last row. A picture of 100 by
        // 50 at 8,8 thus fills 108 by 58 pixels from 4,4.
        for (int row = -Border; row < height + Border; row++)
        {
            var line = source.Slice(Math.Clamp(row, 0, height - 1) * width, width);
            var target = page.Slice((y + row) * Width + x - Border, width + Gap);
            target[..Border].Fill(line[0]);
            line.CopyTo(target[Border..]);
            target[(Border + width)..].Fill(line[^1]);
        }
    }
}
