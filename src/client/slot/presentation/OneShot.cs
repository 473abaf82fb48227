namespace Kavora.Client;

/// <summary>An effect that shows itself, plays once from its start and is gone. It stands still while the game may not run.</summary>
public sealed class OneShot : Component
{
    private readonly AnimatorCtrl _clip;
    private readonly string _motion;
    private Action? _done;

    public OneShot(Node node, Clip clip)
        : base(node)
    {
        var animator = new Animator(node, new ClipSet(node.Name, clip));
        animator.Ended += _ => End();
        _clip = new AnimatorCtrl(node) { animator = animator };
        _motion = clip.Name;
        Node.Active = false;
    }

    public void Play(Action? done = null)
    {
        _done = done;
        Node.Active = true;
        _clip.Play(_motion, 0, 0);
    }

    public void Stop()
    {
        _done = null;
        Node.Active = false;
    }

    private void End()
    {
        Node.Active = false;
        _done?.Invoke();
    }
}
