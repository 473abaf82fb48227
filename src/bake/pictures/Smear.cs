using SkiaSharp;

namespace Kavora.Bake;

/// <summary>Pictures as they are seen on a reel at full speed: smeared up and down alone.</summary>
public static class Smear
{
    /// <summary>Units of a symbol's 200 over which a point is spread, as the width of the blur.</summary>
    private const float Width = 11.4f;

    /// <summary>Units above and below the picture in which the smear ends.</summary>
    private const int Room = 28;

    /// <summary>Units that share a row of pixels: nothing finer is left.</summary>
    private const int Row = 4;

    /// <summary>Makes up for the dark outline, which runs into the colours.</summary>
    private const float Brighter = 1.12f;

    public static Picture Of(Picture whole)
    {
        int unit = whole.Scale;
        int rows = (int)MathF.Ceiling((whole.Bitmap.Height / (float)unit + 2 * Room) / Row);
        using var smeared = new SKBitmap(whole.Bitmap.Info.WithSize(whole.Bitmap.Width, rows * Row * unit));
        using (var canvas = new SKCanvas(smeared))
        using (var bright = SKColorFilter.CreateColorMatrix([Brighter, 0, 0, 0, 0, 0, Brighter, 0, 0, 0, 0, 0, Brighter, 0, 0, 0, 0, 0, 1, 0]))
        using (var blur = SKImageFilter.CreateBlur(0, Width * unit))
        using (var filter = SKImageFilter.CreateColorFilter(bright, blur))
        using (var paint = new SKPaint { ImageFilter = filter })
        {
            canvas.Clear(SKColors.Transparent);
            canvas.DrawBitmap(whole.Bitmap, 0, (smeared.Height - whole.Bitmap.Height) / 2, SKSamplingOptions.Default, paint);
        }

        var flat = new SKBitmap(smeared.Info.WithSize(smeared.Width, rows));
        smeared.ScalePixels(flat, new SKSamplingOptions(SKFilterMode.Linear));
        return new Picture(whole.Name + "#speed", flat, unit, [0, 0, 0, 0], PageKind.Smeared) { Height = rows * Row };
    }
}
