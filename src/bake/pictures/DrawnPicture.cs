using SkiaSharp;

namespace Kavora.Bake;

/// <summary>What was drawn of one file; Size is in its units.</summary>
public sealed record DrawnPicture(string Name, SKSize Size, Picture? Whole, IReadOnlyList<PartPicture> Parts)
{
    /// <summary>The figure's eyes, as the file lists them.</summary>
    public IReadOnlyList<float[]> Eyes { get; init; } = [];

    /// <summary>The part that has the eyes, if they are cut out with it.</summary>
    public string? Head { get; init; }

    public bool IsBust { get; init; }

    public bool Turns { get; init; }
}
