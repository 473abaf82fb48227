/*
 * Plays a main clip with an ending queued behind it on the same figure. Start subscribes to both
 * entries. The End of the main one reports completion while the task stays entered, so pausing
 * still reaches the ending. The ending's End, or its Complete when it doesn't loop, then
 * unsubscribes and leaves.
 */
namespace Kavora.Client;

/// <summary>Plays a main clip and an ending right behind it. It is complete when the main clip is over.</summary>
public class SkeletonGraphicConsecutiveTaskCs(Figure skeletonGraphic, Clip mainAnimation, Clip endingAnimation, GamePauseSystem.ActType pauseLevel)
    : AnimationTaskCs(pauseLevel)
{
    private readonly Figure _skeletonGraphic = skeletonGraphic;
    private readonly Clip _mainAnimation = mainAnimation;
    private readonly Clip _endingAnimation = endingAnimation;
    private FigureEntry? _trackEntry;
    private FigureEntry? _ending;
    private float _totalDuration;
    private bool _isLoopEndingAnimation;

    /// <summary>
    /// Read once, when Start queues the ending, so a change counts from the next start.
    /// </summary>
    public void SetLoopEndingAnimation(bool isLoop) => _isLoopEndingAnimation = isLoop;

    /// <summary>Both clips; 0 before the first start.</summary>
    public override float GetTime() => _totalDuration;

    public override void Start()
    {
        // Takes the handlers off the entries of an earlier run, so their late events can't end the
        // new one.
        Forget();
        Enter();
        _skeletonGraphic.ToRest();
        _trackEntry = _skeletonGraphic.Play(_mainAnimation.Name);
        _ending = _skeletonGraphic.Queue(_endingAnimation.Name, _isLoopEndingAnimation);
        // A main clip of 2 seconds and an ending of 1 give 3; a looping ending counts as one pass.
        _totalDuration = _mainAnimation.Seconds + _endingAnimation.Seconds;
        _trackEntry.End += OnMainEnd;
        _ending.Complete += OnEndingComplete;
        _ending.End += OnEndingOver;
    }

    public override void Abort()
    {
        base.Abort();
        if (_trackEntry is { } entry)
        {
            entry.TimeScale = 0;
        }

        // Comes after the freeze, which still needs the entry in the field.
        Forget();
    }

    public override void Pause()
    {
        if (_skeletonGraphic.Exists())
        {
            // Freezes the figure rather than an entry, so it holds whichever of the two clips is
            // playing.
            _skeletonGraphic.Frozen = true;
        }
        else
        {
            Leave();
        }
    }

    public override void Resume()
    {
        if (_skeletonGraphic.Exists())
        {
            _skeletonGraphic.Frozen = false;
        }
    }

    private void OnMainEnd(FigureEntry entry)
    {
        entry.End -= OnMainEnd;
        // Cleared before the listeners are told: one that starts the task again sets a new entry
        // here, which must stay.
        _trackEntry = null;
        InvokeOnComplete();
    }

    private void OnEndingComplete(FigureEntry entry)
    {
        // A looping ending completes once per pass, so only its End may finish the task.
        if (!entry.Loops)
        {
            OnEndingOver(entry);
        }
    }

    /// <summary>The ending is over, so the pause levels are no longer the task's business.</summary>
    private void OnEndingOver(FigureEntry entry)
    {
        // Forget clears _ending, so an End that follows Complete, or comes from an earlier run, is
        // ignored.
        if (ReferenceEquals(entry, _ending))
        {
            Forget();
            Leave();
        }
    }

    private void Forget()
    {
        if (_trackEntry is { } entry)
        {
            entry.End -= OnMainEnd;
        }

        if (_ending is { } ending)
        {
            ending.Complete -= OnEndingComplete;
            ending.End -= OnEndingOver;
        }

        _trackEntry = _ending = null;
    }
}
