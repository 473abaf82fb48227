namespace Kavora.Bake;

/// <summary>A symbol or an object as the theme file lists it.</summary>
public sealed record ThemePicture(string File, int Id, string? Role, float[]? Plate, string? Jackpot, string? Word)
{
    /// <summary>The word on the picture wherever no live text stands there; empty for none.</summary>
    public string Says => Word ?? Role switch
    {
        null => "",
        "wild" => "WILD",
        _ when Plate is null => "",
        _ => Jackpot?.ToUpperInvariant() ?? "PRIZE",
    };
}
