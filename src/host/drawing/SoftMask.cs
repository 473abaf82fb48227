using System.Numerics;

namespace Kavora.Host;

/// <summary>A rectangle mask under which everything fades toward the edge.</summary>
public sealed class SoftMask(Node node) : RectMask(node)
{
    /// <summary>How far the fade reaches in from the sides and from top and foot, as parts of the width and the height; at most a half.</summary>
    public Vector2 Softness { get; set; } = new(.15f);
}
