using SkiaSharp;

namespace Kavora.Desktop;

/// <summary>A drawn letter and where its top left lies from its place on the base line, in its own pixels, Y down.</summary>
internal sealed class GlyphPicture(SKBitmap bitmap, int left, int top) : IDisposable
{
    /// <summary>Keeps the neighbours on the page out when the letter is drawn smaller.</summary>
    private const int Margin = 2;

    public SKBitmap Bitmap { get; } = bitmap;

    public int Left { get; } = left;

    public int Top { get; } = top;

    /// <summary>None for letters without ink.</summary>
    public static GlyphPicture? Draw(SKPath path, float around, float below, Action<SKCanvas> draw)
    {
        var ink = path.TightBounds;
        if (ink.IsEmpty)
        {
            return null;
        }

        int left = (int)MathF.Floor(ink.Left - around) - Margin;
        int top = (int)MathF.Floor(ink.Top - around) - Margin;
        int right = (int)MathF.Ceiling(ink.Right + around) + Margin;
        int foot = (int)MathF.Ceiling(ink.Bottom + around + below) + Margin;
        var bitmap = new SKBitmap(right - left, foot - top, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(-left, -top);
        draw(canvas);
        canvas.Flush();
        return new GlyphPicture(bitmap, left, top);
    }

    public void Dispose() => Bitmap.Dispose();
}
