using System.Runtime.InteropServices;

namespace Kavora.Host;

/// <summary>Position in design pixels from the top left, texture coordinate, premultiplied colour: 20 bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct Vertex(float X, float Y, float U, float V, uint Color);
