/*
 * Runs a clip as a coroutine: Start begins it, or leaves a flag for Resume when the pause level
 * may not run. The coroutine waits for the delay, plays the clip, waits for its length and then
 * reports completion. Pause and Resume set only the animator's speed, while the waits follow the
 * pause level by themselves. Abort ends the coroutine before it can report.
 */
namespace Kavora.Client;

/// <summary>Plays one clip from its start and is complete when its length has passed in unpaused time.</summary>
public class AnimatorTaskCs(Animator animator, Clip animationClip, RenderManager? renderManager, GamePauseSystem.ActType pauseLevel)
    : AnimationTaskCs(pauseLevel)
{
    private readonly Animator _animator = animator;
    private readonly Clip _animationClip = animationClip;
    private readonly RenderManager? _renderManager = renderManager;
    private float _delay;
    private bool _resetToDefaultWhenStart;
    private bool _isWaitingUnpaused;
    private bool _disableAnimatorWhenComplete = true;
    private StepTask? _waitCompleteCoroutine;

    public void ResetToDefaultPoseWhenStart() => _resetToDefaultWhenStart = true;

    public void SetDelay(float delay) => _delay = delay;

    /// <summary>Off, the animator goes on in the clip's last state.</summary>
    public void SetDisableAnimatorWhenComplete(bool flag) => _disableAnimatorWhenComplete = flag;

    /// <summary>
    /// The clip's length alone, without the delay: a delay of 0.5 and a clip of 2 seconds complete
    /// after 2.5.
    /// </summary>
    public override float GetTime() => _animationClip.Seconds;

    /// <summary>Starts the clip; while its pause level may not run, that waits for the next resume.</summary>
    public override void Start()
    {
        _isWaitingUnpaused = false;
        Enter();
        if (_resetToDefaultWhenStart && _renderManager.Exists())
        {
            _renderManager.ResetAllRenderToDefault();
        }

        if (GamePauseSystem.CheckActTypeCanRun(_pauseLevel))
        {
            Begin();
            return;
        }

        _isWaitingUnpaused = true;
        FreezeRecord.Send(_animator.Node, _pauseLevel);
    }

    public override void Abort()
    {
        base.Abort();
        // Without this, a later Resume could still begin a task that was aborted while it waited.
        _isWaitingUnpaused = false;
        _waitCompleteCoroutine?.Stop();
    }

    public override void Pause()
    {
        if (_animator.Exists())
        {
            _animator.Speed = 0;
        }
    }

    public override void Resume()
    {
        if (!_isPlaying || !_animator.Exists())
        {
            return;
        }

        _animator.Speed = 1;
        if (_isWaitingUnpaused)
        {
            // Cleared before Begin, so that a second Resume does not start a second coroutine.
            _isWaitingUnpaused = false;
            Begin();
        }
    }

    private void Begin() => _waitCompleteCoroutine = CoroutineRunner.Instance?.StartCoroutine(WaitAnimatorComplete(GetTime()));

    private IEnumerator<Wait> WaitAnimatorComplete(float duration)
    {
        var wait = new WaitSeconds(_pauseLevel);
        yield return Wait.For(wait.WaitWithStaticSeconds(_delay));
        // The animator may have gone during the delay; the task then plays nothing but still
        // completes on time. Speed 1 makes the clip last as long as the wait below.
        if (_animator.Exists())
        {
            _animator.Enabled = true;
            _animator.Speed = 1;
            _animator.Play(_animationClip.Name, 0);
        }

        yield return Wait.For(wait.WaitWithStaticSeconds(duration));
        // Done before the listeners are called, so a listener that plays another clip on this
        // animator does not have it switched off afterwards.
        if (_disableAnimatorWhenComplete && _animator.Exists())
        {
            _animator.Enabled = false;
        }

        Leave();
        InvokeOnComplete();
    }
}
