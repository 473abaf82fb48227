namespace Kavora.Bake;

/// <summary>A picture and its upper left corner on a page.</summary>
public sealed record PlacedPicture(Picture Picture, int X, int Y);
