namespace Kavora.Client;

/// <summary>A screen that is prepared once and gives back what it holds when it goes.</summary>
public abstract partial class BaseUI(Node node) : Component(node)
{
    public virtual void Init()
    {
    }

    public virtual void Release()
    {
    }

    public virtual void Close() => Node.Destroy();

    protected override void OnDestroyed() => Release();
}
