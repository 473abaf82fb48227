namespace Kavora.Host;

/// <summary>
/// Something that an object does or shows. A component is born on its object and never moves. Its hooks run only once the tree
/// that it stands in is attached.
/// </summary>
public abstract class Component
{
    private bool _enabled = true;

    protected Component(Node node)
    {
        Node = node;
        node.Adopt(this);
    }

    public Node Node { get; }

    public World World => Node.World;

    public bool Destroyed { get; internal set; }

    public string Name => Node.Name;

    /// <summary>Off stops the hooks of each frame; stepwise tasks and methods go on.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value || Destroyed)
            {
                return;
            }

            _enabled = value;
            World.Lifecycle.Refresh(this);
        }
    }

    /// <summary>Enabled, and its object shown.</summary>
    public bool IsOn => Phase >= LifePhase.On;

    internal LifePhase Phase { get; set; }

    internal bool HadFirstFrame { get; set; }

    /// <summary>Which hooks of a frame the component has.</summary>
    internal bool[] Hooks => field ??= HookTable.Of(GetType());

    /// <summary>Called once, when the object is first active in a living tree, also while the component is off.</summary>
    protected internal virtual void OnCreated()
    {
    }

    protected internal virtual void OnEnabled()
    {
    }

    protected internal virtual void OnDisabled()
    {
    }

    /// <summary>Called once, before anything else of a frame reaches the component.</summary>
    protected internal virtual void OnFirstFrame()
    {
    }

    /// <summary>The fixed step, one a frame: what moves by distance moves here.</summary>
    protected internal virtual void OnFixed()
    {
    }

    protected internal virtual void OnFrame()
    {
    }

    /// <summary>Called after tasks and tweens, for clips and particles.</summary>
    protected internal virtual void OnAnimate()
    {
    }

    protected internal virtual void OnLate()
    {
    }

    protected internal virtual void OnDestroyed()
    {
    }

    /// <summary>The object's rectangle got another size, for example because the screen turned.</summary>
    protected internal virtual void OnResized()
    {
    }

    /// <summary>Runs a stepwise task up to its first wait, then on with each frame, as long as this component's object is shown.</summary>
    public StepTask Run(IEnumerator<Wait> steps) => World.Tasks.Start(this, steps);

    public void StopTasks() => World.Tasks.StopAll(this);

    /// <summary>Calls later, in scaled seconds; also while the component is off, never after it is gone.</summary>
    public StepTask Delay(float seconds, Action action) => Run(Later(seconds, action));

    public StepTask Repeat(float first, float every, Action action) => Run(Again(first, every, action));

    /// <summary>Removes this component alone; its object stays.</summary>
    public void Remove() => World.Lifecycle.Remove(this);

    [Obsolete("Ask Exists() or Is(): a destroyed object must read as none.", true)]
    public static bool operator ==(Component? a, Component? b) => throw new NotSupportedException();

    [Obsolete("Ask Exists() or Is(): a destroyed object must read as none.", true)]
    public static bool operator !=(Component? a, Component? b) => throw new NotSupportedException();

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    private static IEnumerator<Wait> Later(float seconds, Action action)
    {
        yield return seconds;
        action();
    }

    private static IEnumerator<Wait> Again(float first, float every, Action action)
    {
        yield return first;
        while (true)
        {
            action();
            yield return every;
        }
    }
}
