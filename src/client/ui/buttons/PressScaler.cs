/*
 * Tweens a target to a smaller size on a press and back on release. OnCreated must run first,
 * since it measures the rest size from which the pressed size follows; derived classes choose the
 * target, the factor and the condition.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>An object that shrinks under the finger.</summary>
public abstract class PressScaler(Node node) : Component(node), IPointerDown, IPointerUp
{
    public float playTime = 0.2f;

    private Vector2 _changedSize;
    private Vector2 _oriSize;
    private bool _isShrinking;

    protected abstract Node Target { get; }

    protected abstract float Shrink { get; }

    protected virtual bool IsOpen => true;

    public void OnPointerDown(PointerEvent e)
    {
        if (IsOpen && _changedSize != _oriSize)
        {
            // Starts from the rest size, so a quick second press does not begin in the middle of
            // an earlier tween.
            ResetScale();
            World.Tweens.Scale(Target, _changedSize, playTime);
            _isShrinking = true;
        }
    }

    public void OnPointerUp(PointerEvent e)
    {
        // A press and its release can come in one frame, before anything has moved.
        if (IsOpen && (_isShrinking || Target.Scale != _oriSize))
        {
            _isShrinking = false;
            // The shrinking tween must end, or two tweens would drive the same scale.
            World.Tweens.Kill(Target);
            World.Tweens.Scale(Target, _oriSize, playTime);
        }
    }

    public void ResetScale()
    {
        World.Tweens.Kill(Target);
        Target.Scale = _oriSize;
    }

    protected override void OnCreated()
    {
        _oriSize = Target.Scale;
        _changedSize = _oriSize * Shrink;
    }

    protected override void OnDestroyed() => World.Tweens.Kill(Target);
}
