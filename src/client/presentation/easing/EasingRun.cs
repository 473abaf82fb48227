namespace Kavora.Client;

/// <summary>
/// What all easing components share: they play exactly while they are enabled, stand still while their pause level may not run, and
/// tell when a run has ended. The callback may arm, stop or loop the component.
/// </summary>
public abstract class EasingRun(Node node) : Component(node)
{
    public Action? actFinishCB;
    public bool bLoop;
    public GamePauseSystem.ActType actType;

    private bool _created;

    public bool bIsFinish { get; set; }

    /// <summary>Starts from the beginning, or stands ready there.</summary>
    public void Init(bool bAutoStart)
    {
        EnsureCreated();
        bIsFinish = false;
        Rewind();
        Enabled = bAutoStart;
    }

    /// <summary>Counts as finished at once and tells nobody.</summary>
    public void Cancel()
    {
        EnsureCreated();
        actFinishCB = null;
        bIsFinish = true;
        Enabled = false;
    }

    protected override void OnCreated() => EnsureCreated();

    protected override void OnFrame()
    {
        if (GamePauseSystem.CheckActTypeCanRun(actType) && Advance())
        {
            Finish();
        }
    }

    protected override void OnDestroyed() => actFinishCB = null;

    /// <summary>Looks for what the scene left open. Runs before anything is armed, at the latest when the object wakes.</summary>
    protected abstract void Create();

    protected abstract void Rewind();

    /// <summary>One frame on; true when the run has ended.</summary>
    protected abstract bool Advance();

    protected internal void EnsureCreated()
    {
        if (!_created)
        {
            _created = true;
            Create();
        }
    }

    protected void Arm(bool bAutoStart, bool loop)
    {
        bLoop = loop;
        bIsFinish = !bAutoStart;
        Enabled = bAutoStart;
    }

    /// <summary>Ends the run without telling anybody.</summary>
    protected void Halt()
    {
        EnsureCreated();
        bIsFinish = false;
        bLoop = false;
        actFinishCB = null;
        Enabled = false;
    }

    private void Finish()
    {
        var callback = actFinishCB;
        bIsFinish = true;
        callback?.Invoke();
        if (bLoop)
        {
            Init(true);
        }
        else if (bIsFinish)
        {
            Enabled = false;
        }
    }
}
