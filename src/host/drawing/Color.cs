namespace Kavora.Host;

/// <summary>A colour that is not premultiplied, each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>From the look's notation, for example 0xFFC93C.</summary>
    public static Color Hex(uint rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public Color Fade(float alpha) => this with { A = A * alpha };

    /// <summary>The colour that lies so far on the way to another one.</summary>
    public Color Toward(in Color other, float part) =>
        new(R + (other.R - R) * part, G + (other.G - G) * part, B + (other.B - B) * part, A + (other.A - A) * part);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Premultiplied bytes, red lowest, as vertices carry them.</summary>
    public uint Premultiplied(float alpha = 1)
    {
        float a = Math.Clamp(A * alpha, 0, 1);
        return Byte(a) << 24 | Byte(B * a) << 16 | Byte(G * a) << 8 | Byte(R * a);
    }

    private static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + .5f);
}
