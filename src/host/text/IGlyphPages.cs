namespace Kavora.Host;

/// <summary>A picture of a letter relative to its place on the base line (design pixels, Y up), and where it lies on its page.</summary>
public readonly record struct GlyphPart(int Texture, float X0, float Y0, float X1, float Y1, float U0, float V0, float U1, float V1);

public readonly record struct Glyph(GlyphPart Edge, GlyphPart Face);

/// <summary>The window's side of text: it draws each styled letter once.</summary>
public interface IGlyphPages
{
    Glyph Picture(in TextLook look, char letter);

    /// <summary>Changes when the pictures handed out before no longer hold.</summary>
    int Version { get; }

    /// <summary>Between two scenes: texts whose letters lie on several pages take more draw commands.</summary>
    void Tidy();
}
