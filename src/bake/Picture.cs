using SkiaSharp;

namespace Kavora.Bake;

/// <summary>A rasterised picture; Scale is its pixels a unit.</summary>
public sealed record Picture(string Name, SKBitmap Bitmap, int Scale, IReadOnlyList<float> Cuts, PageKind Kind)
{
    /// <summary>The same with Chinese words; only on pages of <see cref="PageKind.Worded"/>.</summary>
    public SKBitmap? Chinese { get; init; }
}
