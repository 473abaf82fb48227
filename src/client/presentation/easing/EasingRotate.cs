using System.Numerics;

namespace Kavora.Client;

/// <summary>Turns an object, in degrees; x and y flip it like a card.</summary>
public class EasingRotate(Node node) : EasingTransform(node)
{
    protected override void Write(Node target, Vector3 value)
    {
        target.Turn = new Vector2(value.X, value.Y);
        target.Angle = value.Z;
    }
}
