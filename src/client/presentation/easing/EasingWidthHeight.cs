/*
 * Writes each eased vector into the target's SizeDelta, but only when the component type is
 * Rectangle and a target exists.
 */
namespace Kavora.Client;

/// <summary>Changes the size of an object's rectangle.</summary>
public class EasingWidthHeight(Node node) : EasingTransformV2(node)
{
    protected override void Play(EasingVector2 segment)
    {
        if (transformType == TransformComponentType.Rectangle && tfObj is { } target)
        {
            target.SizeDelta = segment.Vector2Update();
        }
    }
}
