namespace Kavora.Host;

/// <summary>Cuts what is below it to its own upright rectangle.</summary>
public class RectMask(Node node) : Component(node)
{
    internal RectMask? Outer { get; set; }

    /// <summary>The nearest soft mask here or above.</summary>
    internal SoftMask? Soft { get; set; }

    /// <summary>In design pixels, from the top left.</summary>
    internal Rect Area { get; set; }
}
