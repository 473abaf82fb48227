using System.Numerics;

namespace Kavora.Client;

/// <summary>A layer on which pictures are thrown again and again: its own one, or whatever symbol leaves a cell.</summary>
public sealed class Flights(Node layer, string picture = "kit/coin", float size = 96)
{
    /// <summary>For <see cref="Path"/>: evenly fast all the way.</summary>
    public static (EaseType X, EaseType Y) Evenly => (EaseType.Linear, EaseType.Linear);

    /// <summary>Seconds for which a picture glows on where it has arrived.</summary>
    public float Rests { get; init; }

    /// <summary>How the pictures fly sideways and upwards; where that differs, they fly in an arc.</summary>
    public (EaseType X, EaseType Y) Path { get; init; } = (EaseType.EaseInCubic, EaseType.EaseInCubic);

    /// <summary>Makes a layer for flights over all that was drawn before.</summary>
    public static Flights Over(Node screen) => Over(screen, (EaseType.EaseInCubic, EaseType.EaseInCubic));

    /// <inheritdoc cref="Over(Node)"/>
    public static Flights Over(Node screen, (EaseType X, EaseType Y) path) => new(new Node(screen, "flights").Fill()) { Path = path };

    public void Fly(Vector2 from, Vector2 to, float seconds, Action? arrives = null) =>
        ThrowKit.Throw(layer, layer.World.Art[picture], size, from, to, seconds, arrived: arrives, rests: Rests, path: Path);

    public void Send(Picture symbol, Node from, Node to, float seconds, float waits = 0, Action? arrived = null, string value = "") =>
        ThrowKit.Throw(layer, symbol, size, from.WorldPosition, to.WorldPosition, seconds, waits, arrived, value, Rests, Path);
}
