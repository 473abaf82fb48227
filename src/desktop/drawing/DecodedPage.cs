using SkiaSharp;

namespace Kavora.Desktop;

/// <summary>A page's pixels and, where its pictures are drawn much smaller, its halves.</summary>
internal sealed class DecodedPage : IDisposable
{
    private readonly List<SKBitmap> _levels = [];

    private DecodedPage()
    {
    }

    public IReadOnlyList<SKBitmap> Levels => _levels;

    /// <param name="encoded">A PNG or JPEG file.</param>
    /// <param name="levels">How many sizes are needed, each half of the one before.</param>
    public static DecodedPage Read(Stream encoded, int levels)
    {
        // The library's own way through a stream would keep its large buffers for good.
        using var data = SKData.Create((int)encoded.Length);
        encoded.ReadExactly(data.Span);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("this is no picture");
        var page = new DecodedPage();
        var full = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        page._levels.Add(full);
        if (codec.GetPixels(full.Info, full.GetPixels()) is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
        {
            page.Dispose();
            throw new InvalidDataException("the picture cannot be read");
        }

        while (page._levels.Count < levels)
        {
            page._levels.Add(Half(page._levels[^1]));
        }

        return page;
    }

    public void Dispose() => _levels.ForEach(level => level.Dispose());

    private static SKBitmap Half(SKBitmap level)
    {
        var info = level.Info.WithSize(Math.Max(1, level.Width / 2), Math.Max(1, level.Height / 2));
        var half = new SKBitmap(info);
        level.ScalePixels(half, new SKSamplingOptions(SKFilterMode.Linear));
        return half;
    }
}
