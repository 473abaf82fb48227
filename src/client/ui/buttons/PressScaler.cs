using System.Numerics;

namespace Kavora.Client;

/// <summary>An object that shrinks under the finger.</summary>
public abstract class PressScaler(Node node) : Component(node), IPointerDown, IPointerUp
{
    public float playTime = 0.2f;

    private Vector2 changedSize;
    private Vector2 oriSize;
    private bool _isShrinking;

    protected abstract Node Target { get; }

    protected abstract float Shrink { get; }

    protected virtual bool IsOpen => true;

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (IsOpen && changedSize != oriSize)
        {
            ResetScale();
            World.Tweens.Scale(Target, changedSize, playTime);
            _isShrinking = true;
        }
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        // A press and its release can come in one frame, before anything has moved.
        if (IsOpen && (_isShrinking || Target.Scale != oriSize))
        {
            _isShrinking = false;
            World.Tweens.Kill(Target);
            World.Tweens.Scale(Target, oriSize, playTime);
        }
    }

    public void ResetScale()
    {
        World.Tweens.Kill(Target);
        Target.Scale = oriSize;
    }

    protected override void OnCreated()
    {
        oriSize = Target.Scale;
        changedSize = oriSize * Shrink;
    }

    protected override void OnDestroyed() => World.Tweens.Kill(Target);
}
