namespace Kavora.Host;

/// <summary>What a label asks of its layout; a width or height of 0 sets no bound.</summary>
internal readonly record struct TextRules(
    float WrapWidth, float FitWidth, float FitHeight, float LeastScale, float Cell, float Spacing, float LineSpacing, bool Rich, bool Centred);
