namespace Kavora.Client;

/// <summary>What tasks that play an animation share: they stand still while their pause level may not run.</summary>
public abstract class AnimationTaskCs(GamePauseSystem.ActType pauseLevel) : BaseListenableCs, ITimedTaskCs, IPauseSystemListener
{
    protected readonly GamePauseSystem.ActType _pauseLevel = pauseLevel;

    protected bool _isPlaying { get; private set; }

    /// <summary>Length of the animation, without delay and repeats.</summary>
    public abstract float GetTime();

    public abstract void Start();

    public virtual void Abort() => Leave();

    public GamePauseSystem.ActType GetPauseLevel() => _pauseLevel;

    public abstract void Pause();

    public abstract void Resume();

    /// <summary>Tells that it starts, and follows the pause levels from here on.</summary>
    protected void Enter()
    {
        SetIncomplete();
        InvokeOnStart();
        _isPlaying = true;

        // A second start while it plays must not be listed twice.
        GamePauseSystem.UnregisterListener(this);
        GamePauseSystem.RegisterListener(this);
    }

    protected void Leave()
    {
        _isPlaying = false;
        GamePauseSystem.UnregisterListener(this);
    }
}
