/*
 * Runs one clip on a figure and turns the events of its track entry into the end of the task.
 * Start drops the entry of an earlier run, enters, plays the clip and subscribes; the first
 * Complete of a clip that doesn't loop, or an End, unsubscribes and leaves. Pause and Resume go
 * through Hold, where a subclass decides how the figure is stopped.
 */
namespace Kavora.Client;

/// <summary>
/// Plays one clip of a figure and is complete after its first pass. A looping one goes on and keeps following the pause levels until
/// something else plays.
/// </summary>
public abstract class FigureTaskCs(Figure figure, Clip animationReferenceAsset, GamePauseSystem.ActType pauseLevel) : AnimationTaskCs(pauseLevel)
{
    protected readonly Figure _figure = figure;

    private readonly Clip _animationReferenceAsset = animationReferenceAsset;
    private FigureEntry? _trackEntry;
    private float _delay;
    private bool _loop;
    private bool _isResetToSetupPoseWhenStart = true;

    public void ResetToSetupPoseWhenStart(bool flag) => _isResetToSetupPoseWhenStart = flag;

    public void SetDelay(float delay) => _delay = delay;

    public void SetLoop(bool loop) => _loop = loop;

    public override float GetTime() => _animationReferenceAsset.Seconds;

    public override void Start()
    {
        Forget();
        Enter();
        if (!_figure.Exists())
        {
            Leave();
            return;
        }

        if (_isResetToSetupPoseWhenStart)
        {
            _figure.ToRest();
        }

        _trackEntry = _figure.Play(_animationReferenceAsset.Name, _loop);
        // A delay of 0.5 puts the entry at -0.5, so at normal speed it needs half a second to
        // reach the clip's beginning.
        _trackEntry.Time = -_delay;
        _trackEntry.Complete += OnComplete;
        _trackEntry.End += OnEnd;
        OnStarted();
    }

    public override void Abort()
    {
        base.Abort();
        // Forget clears the field, so the local keeps the entry for the freeze.
        if (_trackEntry is { } entry)
        {
            Forget();
            entry.TimeScale = 0;
        }
    }

    public override void Pause()
    {
        if (_figure.Exists())
        {
            Hold(true);
        }
        else
        {
            Leave();
        }
    }

    public override void Resume()
    {
        if (_isPlaying && _figure.Exists())
        {
            Hold(false);
        }
    }

    protected abstract void Hold(bool isHeld);

    protected virtual void OnStarted()
    {
    }

    private void OnComplete(FigureEntry entry)
    {
        // Unsubscribing here makes a looping clip report its first pass only; its End handler
        // stays.
        entry.Complete -= OnComplete;
        if (!_loop)
        {
            // Leaving comes before the listeners are told, so one that starts this task again
            // doesn't have its new run ended by this call.
            Forget();
            Leave();
        }

        InvokeOnComplete();
    }

    private void OnEnd(FigureEntry entry)
    {
        // The End of an entry that the task has already let go of must not end a newer run.
        if (ReferenceEquals(entry, _trackEntry))
        {
            Forget();
            Leave();
        }
    }

    private void Forget()
    {
        if (_trackEntry is { } entry)
        {
            entry.Complete -= OnComplete;
            entry.End -= OnEnd;
            _trackEntry = null;
        }
    }
}
