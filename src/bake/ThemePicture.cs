namespace Kavora.Bake;

/// <summary>A symbol or an object as the theme file lists it.</summary>
public sealed record ThemePicture(string File, int Id, string? Role, float[]? Plate);
