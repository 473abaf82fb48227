using SkiaSharp;

namespace Kavora.Bake;

/// <summary>What was drawn of one file; Size is in its units.</summary>
public sealed record DrawnPicture(string Name, SKSize Size, Picture? Whole, IReadOnlyList<PartPicture> Parts);
