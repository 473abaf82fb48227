namespace Kavora.Host;

public enum Blend : byte
{
    Alpha,
    Add,
}

public enum MaskStep : byte
{
    None,
    Push,
    Pop,
}

/// <summary>
/// How a run of quads is drawn. Depth counts the shape masks around it. A mask's shape is pushed at the depth outside it,
/// its content follows at the next depth, then the same shape pops.
/// </summary>
public readonly record struct DrawState(int Texture, Blend Blend = Blend.Alpha, byte Depth = 0, MaskStep Step = MaskStep.None);

public record struct DrawCommand(DrawState State, int FirstQuad, int QuadCount);
