namespace Kavora.Client;

/// <summary>An effect that shows itself, plays once from its start and is gone. It stands still while the game may not run.</summary>
public sealed class OneShot : Component
{
    private readonly AnimatorCtrl _clip;
    private readonly string _usual;
    private Action? _done;

    /// <param name="clips">The first is the usual one.</param>
    public OneShot(Node node, params Clip[] clips)
        : base(node)
    {
        var animator = new Animator(node, new ClipSet(node.Name, clips));
        animator.Ended += _ => End();
        _clip = new AnimatorCtrl(node) { animator = animator };
        _usual = clips[0].Name;
        Node.Active = false;
    }

    public void Play(Action? done = null, string? motion = null)
    {
        _done = done;
        Node.Active = true;
        _clip.Play(motion ?? _usual, 0, 0);
    }

    /// <summary>Plays a motion that was made for this one time.</summary>
    public void Play(Clip motion, Action? done)
    {
        _clip.GetCurrentAnimator().Clips = new ClipSet(Node.Name, motion);
        Play(done, motion.Name);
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
