using System.Numerics;

namespace Kavora.Host;

/// <summary>One gesture of the pointer. Places are design pixels from the top left; steps count upward.</summary>
public sealed class PointerEvent
{
    public float X { get; internal set; }

    public float Y { get; internal set; }

    /// <summary>How far the pointer has moved since the last event, Y up, in design pixels.</summary>
    public Vector2 Step { get; internal set; }

    public Vector2 Start { get; internal set; }

    /// <summary>What lies under the pointer now.</summary>
    public Visual? Over { get; internal set; }

    public Visual? Pressed { get; internal set; }

    /// <summary>The pointer's place in the world.</summary>
    public Vector2 World { get; internal set; }
}

// Each event goes to the nearest object at or above the topmost visual that has a handler for it, and there to all of them.
public interface IPointerDown
{
    void OnPointerDown(PointerEvent e);
}

public interface IPointerUp
{
    void OnPointerUp(PointerEvent e);
}

public interface IPointerClick
{
    void OnPointerClick(PointerEvent e);
}

public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent e);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent e);
}

public interface IDragBegin
{
    void OnBeginDrag(PointerEvent e);
}

public interface IDrag
{
    void OnDrag(PointerEvent e);
}

public interface IDragEnd
{
    void OnEndDrag(PointerEvent e);
}

public interface IWheel
{
    void OnWheel(float steps);
}
