namespace Kavora.Client;

/// <summary>Fades one picture and hands each fade out as a task. A new fade ends the one before.</summary>
public abstract class AlphaFade(Node node) : Component(node), IPauseSystemListener
{
    public GamePauseSystem.ActType pauseLevel;

    private Tween? _tween;
    private bool _held;

    protected abstract Visual Target { get; }

    /// <summary>The picture takes the start alpha at once; the fade runs when the task is started.</summary>
    public TweenTaskCs GetFadeTask(float startAlpha, float endAlpha, float duration)
    {
        Put(startAlpha);
        _tween = NewFade(endAlpha, duration);
        _tween.Pause();
        return new TweenTaskCs(_tween, pauseLevel);
    }

    /// <summary>Ends the fade where it is.</summary>
    public void KillTween()
    {
        _tween?.Kill();
        _tween = null;
        _held = false;
    }

    public GamePauseSystem.ActType GetPauseLevel() => pauseLevel;

    public void Pause()
    {
        if (_tween is { IsPlaying: true })
        {
            _tween.Pause();
            _held = true;
        }
    }

    /// <summary>A fade that nobody has started yet stays where it is.</summary>
    public void Resume()
    {
        if (_held)
        {
            _held = false;
            _tween?.Play();
        }
    }

    protected void Put(float alpha)
    {
        KillTween();
        Target.Color = Target.Color with { A = alpha };
    }

    protected void Fade(float startAlpha, float endAlpha, float duration, Ease ease)
    {
        Put(startAlpha);
        _tween = NewFade(endAlpha, duration).Eased(ease);
    }

    protected override void OnCreated() => GamePauseSystem.RegisterListener(this);

    protected override void OnDestroyed()
    {
        GamePauseSystem.UnregisterListener(this);
        KillTween();
    }

    private Tween NewFade(float alpha, float duration)
    {
        var target = Target;
        return World.Tweens.To(() => target.Color.A, a => target.Color = target.Color with { A = a }, alpha, duration, target);
    }
}
