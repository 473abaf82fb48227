using System.Numerics;

namespace Kavora.Client;

/// <summary>A picture that is thrown again and again.</summary>
public sealed class Flights(Node layer, string picture, float size)
{
    public void Fly(Vector2 from, Vector2 to, float seconds, Action? arrives = null) =>
        ThrowKit.Throw(layer, layer.World.Art[picture], size, from, to, seconds, arrived: arrives);
}
