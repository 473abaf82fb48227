/*
 * Encodes raw pixels of four bytes each as a PNG and writes it to a file, replacing one that
 * exists.
 */
using SkiaSharp;

namespace Kavora.Desktop;

public static class PngFile
{
    /// <summary>Writes opaque pixels, red first, from the top down.</summary>
    public static void Write(string file, byte[] pixels, int width, int height)
    {
        using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), pixels);
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        // The full path gives a bare file name a folder too, the current one.
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
        {
            Directory.CreateDirectory(folder);
        }

        using var to = File.Create(file);
        data.SaveTo(to);
    }
}
