namespace Kavora.Host;

/// <summary>The gradient that fills letters.</summary>
public enum Face : byte
{
    White,
    Gold,
    Cream,
    Plain,
}

/// <summary>
/// How letters look. Edge is the width of the outline and Drop how far its copy lies lower; below zero both follow the size.
/// </summary>
public readonly record struct TextLook(float Size, Face Face = Face.White, float Edge = -1, uint Line = TextLook.Plum, float Drop = -1)
{
    /// <summary>The outline of everything, 0xRRGGBB.</summary>
    public const uint Plum = 0x2A0D3F;

    public float RealEdge => Edge >= 0 ? Edge : Math.Max(3, Size * .17f);

    public float RealDrop => Drop >= 0 ? Drop : Math.Max(1.5f, Size * .06f);
}
