using SkiaSharp;

namespace Kavora.Bake;

/// <summary>A rasterised picture and its place on a page.</summary>
public sealed class Picture(string name, SKBitmap bitmap, int scale, IReadOnlyList<float> cuts, PageKind kind)
{
    public string Name { get; } = name;
    public SKBitmap Bitmap { get; } = bitmap;
    public int Scale { get; } = scale;
    public IReadOnlyList<float> Cuts { get; } = cuts;
    public PageKind Kind { get; } = kind;
    public int X { get; set; }
    public int Y { get; set; }
}
