using System.Numerics;

namespace Kavora.Client;

/// <summary>Something that drifts across the screen until it is tapped or has left.</summary>
public abstract class PickToken<TSelf>(Node node) : Component(node)
    where TSelf : PickToken<TSelf>
{
    /// <summary>The part of the token that is tapped.</summary>
    [Scene] public Node btnGo = null!;

    /// <summary>The height at which the token has left.</summary>
    public float lastPosition;

    public Action? OnClickAction;
    public Action<TSelf>? RecycleAction;
    public bool isClicked;

    /// <summary>The token shows its prize; the game says so.</summary>
    public bool isShow;

    /// <summary>How fast the token drifts upward, in units a second.</summary>
    protected abstract float Drift { get; }

    public virtual void OnClickEvent()
    {
        btnGo.Active = false;
        isClicked = true;
        OnClickAction?.Invoke();
    }

    public void RecycleTrigger() => RecycleAction?.Invoke((TSelf)this);

    protected override void OnEnabled()
    {
        btnGo.Active = true;
        isClicked = false;
    }

    protected override void OnFrame()
    {
        if (!isClicked)
        {
            Node.LocalPosition += new Vector2(0, Drift * World.Delta);
        }

        float height = Node.LocalPosition.Y;
        if (lastPosition < 0 ? height < lastPosition : height > lastPosition)
        {
            RecycleTrigger();
        }
    }
}
