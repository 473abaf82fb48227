/*
 * Packs pictures into texture pages and encodes a page as PNG. Pack sorts them, PackKind sets one
 * kind in rows and closes a page when it is full, and Png copies each picture into the sheet. The
 * places are kept in the pictures' X and Y, so a picture can be on only one page at a time.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kavora.Bake;

/// <summary>One texture with many pictures.</summary>
public sealed class Page(PageKind kind, int width, int height, IReadOnlyList<Picture> pictures)
{
    const int MaxWidth = 2624;
    const int MaxHeight = 2048;
    const int Gap = 8;
    /// <summary>
    /// Two neighbours share a gap: each fills 4 of its 8 pixels with its own repeated edge.
    /// </summary>
    const int Border = Gap / 2;

    public int Width { get; } = width;
    public int Height { get; } = height;
    public bool Mips { get; } = kind != PageKind.Screen;
    public IReadOnlyList<Picture> Pictures { get; } = pictures;

    /// <summary>Sets the pictures in rows, the tallest first.</summary>
    public static IReadOnlyList<Page> Pack(IEnumerable<Picture> pictures)
    {
        var pages = new List<Page>();
        // The name settles equal heights, so the layout does not depend on the order in which
        // pictures arrive.
        var sorted = pictures.OrderBy(picture => picture.Kind).ThenByDescending(picture => picture.Bitmap.Height).ThenBy(picture => picture.Name, StringComparer.Ordinal);
        foreach (var kind in sorted.GroupBy(picture => picture.Kind))
        {
            PackKind(kind, pages);
        }
        return pages;
    }

    static void PackKind(IGrouping<PageKind, Picture> pictures, List<Page> pages)
    {
        var placed = new List<Picture>();
        int x = Gap, y = Gap, rowHeight = 0;
        foreach (var picture in pictures)
        {
            // Two pictures 1300 wide just fit: the second starts at 1316 and ends, with its gap,
            // at 2624. At 1301 the sum is 2626 and a new row begins.
            if (x + picture.Bitmap.Width + Gap > MaxWidth)
            {
                x = Gap;
                y += rowHeight + Gap;
                rowHeight = 0;
            }
            // A picture too tall for any page is still placed on an empty one, which then grows
            // past MaxHeight.
            if (y + picture.Bitmap.Height + Gap > MaxHeight && placed.Count > 0)
            {
                Close();
            }
            picture.X = x;
            picture.Y = y;
            placed.Add(picture);
            x += picture.Bitmap.Width + Gap;
            rowHeight = Math.Max(rowHeight, picture.Bitmap.Height);
        }
        Close();

        void Close()
        {
            int width = placed.Max(picture => picture.X + picture.Bitmap.Width) + Gap;
            int height = placed.Max(picture => picture.Y + picture.Bitmap.Height) + Gap;
            pages.Add(new Page(pictures.Key, RoundUp(width), RoundUp(height), placed));
            // A new list, not Clear: the page just made keeps the old one.
            placed = [];
            x = y = Gap;
            rowHeight = 0;
        }
    }

    /// <summary>
    /// Up to a multiple of 16: 1000 becomes 1008, and 1008 stays.
    /// </summary>
    static int RoundUp(int size) => (size + 15) & ~15;

    public byte[] Png()
    {
        using var sheet = new SKBitmap(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = MemoryMarshal.Cast<byte, uint>(sheet.GetPixelSpan());
        pixels.Clear();
        foreach (var picture in Pictures) Copy(picture, pixels);
        using var image = sheet.PeekPixels();
        using var data = image.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 6))!;
        return data.ToArray();
    }

    /// <summary>Repeats the edge pixels outside the picture, so that neither filtering nor smaller levels mix in its neighbours.</summary>
    void Copy(Picture picture, Span<uint> page)
    {
        int width = picture.Bitmap.Width;
        int height = picture.Bitmap.Height;
        // Rows are found by counting pixels, so the bitmap needs four bytes a pixel and no padding
        // between rows.
        var source = MemoryMarshal.Cast<byte, uint>(picture.Bitmap.GetPixelSpan());
        // For a height of 10 this runs from -4 to 13; the clamp repeats row 0 above and row 9
        // below.
        for (int row = -Border; row < height + Border; row++)
        {
            var line = source.Slice(Math.Clamp(row, 0, height - 1) * width, width);
            var target = page.Slice((picture.Y + row) * Width + picture.X - Border, width + Gap);
            target[..Border].Fill(line[0]);
            line.CopyTo(target[Border..]);
            target[(Border + width)..].Fill(line[^1]);
        }
    }
}
