using System.Numerics;

namespace Kavora.Client;

/// <summary>An object that shrinks under the finger.</summary>
public abstract class PressScaler(Node node) : Component(node), IPointerDown, IPointerUp
{
    public float playTime = 0.2f;

    private Vector2 changedSize;
    private Vector2 oriSize;

    protected abstract Node Target { get; }

    protected abstract float Shrink { get; }

    protected virtual bool IsOpen => true;

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (IsOpen && changedSize != oriSize)
        {
            ResetScale();
            World.Tweens.Scale(Target, changedSize, playTime);
        }
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (IsOpen && Target.Scale != oriSize)
        {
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
