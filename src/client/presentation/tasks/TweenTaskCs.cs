/*
 * Runs a tween as a task that GamePauseSystem can halt. Start registers it and plays the tween;
 * completion or Abort unregisters it and kills the tween.
 */
namespace Kavora.Client;

/// <summary>A tween as a task that obeys the pause levels. The tween is handed over paused; <see cref="Start"/> plays it.</summary>
public class TweenTaskCs(Tween tween, GamePauseSystem.ActType pauseLevel) : BaseListenableCs, ITimedTaskCs, IPauseSystemListener
{
    private readonly Tween _tween = tween;
    private readonly GamePauseSystem.ActType _pauseLevel = pauseLevel;
    private float _delay;
    private bool _isPlaying;

    public void SetAnimationCurve(Func<float, float> animationCurve) => _tween.Curved(animationCurve);

    public void SetEase(Ease ease) => _tween.Eased(ease);

    /// <summary>
    /// Takes effect at the next Start, which hands it to the tween.
    /// </summary>
    public void SetDelay(float delay) => _delay = delay;

    public void Start()
    {
        SetIncomplete();
        InvokeOnStart();
        GamePauseSystem.RegisterListener(this);
        _tween.After(_delay).OnComplete(OnComplete).Play();
        _isPlaying = true;
    }

    /// <summary>
    /// Does not report completion: listeners stay attached but are not called, and IsComplete stays
    /// false if the tween was still running.
    /// </summary>
    public void Abort()
    {
        GamePauseSystem.UnregisterListener(this);
        _tween.Kill();
        _isPlaying = false;
    }

    public GamePauseSystem.ActType GetPauseLevel() => _pauseLevel;

    public void Pause()
    {
        if (_isPlaying)
        {
            _tween.Pause();
        }
    }

    public void Resume()
    {
        // Keeps a pause level that opens again from playing a tween that is not started or already
        // aborted.
        if (_isPlaying)
        {
            _tween.Play();
        }
    }

    public float GetTime() => _tween.Seconds;

    private void OnComplete()
    {
        _tween.Kill();
        // Unregistering comes before the listeners run, so a pause they cause does not reach the
        // finished tween.
        GamePauseSystem.UnregisterListener(this);
        InvokeOnComplete();
        _isPlaying = false;
    }
}
