/*
 * Writes x and y to the target's scale; z is dropped.
 */
using System.Numerics;

namespace Kavora.Client;

public class EasingScale(Node node) : EasingTransform(node)
{
    protected override void Write(Node target, Vector3 value) => target.Scale = new Vector2(value.X, value.Y);
}
