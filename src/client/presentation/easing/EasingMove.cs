/*
 * Writes the x and y of each value to one of three positions of the target; z is dropped.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Moves an object, by default from its parent's pivot.</summary>
public class EasingMove(Node node) : EasingTransform(node)
{
    /// <summary>
    /// Goes before bUseAnchoredPosition3D when both are set.
    /// </summary>
    public bool bUseWorldPosition;
    public bool bUseAnchoredPosition3D;

    protected override void Write(Node target, Vector3 value)
    {
        var place = new Vector2(value.X, value.Y);
        if (bUseWorldPosition)
        {
            target.WorldPosition = place;
        }
        else if (bUseAnchoredPosition3D && transformType == TransformComponentType.Rectangle)
        {
            target.Position = place;
        }
        else
        {
            target.LocalPosition = place;
        }
    }
}
