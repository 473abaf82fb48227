namespace Kavora.Bake;

/// <summary>A part cut out of its picture; pivot and offset are in units of the whole picture.</summary>
public sealed record PartPicture(string Whole, string Part, Picture Picture, float PivotX, float PivotY, float OffsetX, float OffsetY);
