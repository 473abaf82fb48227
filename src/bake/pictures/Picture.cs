using SkiaSharp;

namespace Kavora.Bake;

/// <summary>A rasterised picture; Scale is its pixels a unit.</summary>
public sealed record Picture(string Name, SKBitmap Bitmap, int Scale, IReadOnlyList<float> Cuts, PageKind Kind)
{
    /// <summary>The picture with Chinese words; only on pages of <see cref="PageKind.Worded"/>.</summary>
    public SKBitmap? Chinese { get; init; }

    public PageForm Form { get; init; }

    /// <summary>Where the bitmap stands in the picture, and how large that is, in units; null where it is all of it.</summary>
    public SKRect? Trim { get; init; }

    /// <summary>The picture's height in units, where it has fewer pixels a unit up and down than sideways.</summary>
    public int? Height { get; init; }
}
