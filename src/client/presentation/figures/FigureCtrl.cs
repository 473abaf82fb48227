namespace Kavora.Client;

/// <summary>Plays clips of a figure, which stands still while the pause level may not run, and can hide it when one has ended.</summary>
public abstract class FigureCtrl(Node node) : Component(node)
{
    private const float WholeClip = -1;

    /// <summary>Times the hiding at the end; where none is set, the timer of the same object does.</summary>
    public EasingTimer? easingTimer;
    public GamePauseSystem.ActType actType;

    /// <summary>The track on which clips play, queue and stop.</summary>
    public int currentTrack;

    private Action? _delayCallback;
    private float _timeScale = 1;

    /// <summary>The clip that was played last.</summary>
    public FigureEntry? trackEntry { get; private set; }

    public Color Color
    {
        get => Figure.GetColor();
        set => Figure.SetColor(value);
    }

    protected abstract Figure? Figure { get; }

    private Figure Own => Figure.Exists() ? Figure : throw new InvalidOperationException($"{ObjectFinder.GetSceneObjectPath(Node)} has no figure");

    public void SetTimeScale(float fTScale)
    {
        _timeScale = fTScale;
        CheckCanRun();
    }

    /// <summary>Plays a clip. What played before has ended by then, and is not interrupted.</summary>
    public virtual FigureEntry Play(string sAnimationName, bool bLoop)
    {
        Own.ClearTrack(currentTrack);
        trackEntry = Own.Play(sAnimationName, bLoop, currentTrack);
        CheckCanRun();
        return trackEntry;
    }

    public void AddNextAnimation(string sAnimationName, bool bLoop, float delayTime) => Own.Queue(sAnimationName, bLoop, delayTime, currentTrack);

    /// <summary>Plays a clip and hides the figure after that time, or after the whole clip when it is -1. The callback comes first.</summary>
    public FigureEntry PlayAndHideWhenEnd(string sAnimationName, float endDuration, Action? act)
    {
        Own.ClearTrack(currentTrack);
        trackEntry = Own.Play(sAnimationName, false, currentTrack);
        CheckCanRun();
        easingTimer ??= Node.Get<EasingTimer>();
        if (!easingTimer.Exists())
        {
            World.Log.Error("使用 PlayAndCloseWhenEnd 必須設定 easingTimer，請檢查", this);
            return trackEntry;
        }

        _delayCallback = act;
        easingTimer.After(endDuration == WholeClip ? trackEntry.Clip.Seconds : endDuration, DelayToHide);
        return trackEntry;
    }

    public void DelayToHide()
    {
        _delayCallback?.Invoke();
        HideAndCleanTimer();
    }

    /// <summary>The figure is still hidden at its time, only nobody is told.</summary>
    public void RemoveDelayCallback() => _delayCallback = null;

    public void HideAndCleanTimer()
    {
        Hide();
        easingTimer ??= Node.Get<EasingTimer>();
        if (!easingTimer.Exists())
        {
            World.Log.Error("使用 HideAndCleanTimer 必須設定 easingTimer，請檢查", this);
            return;
        }

        easingTimer.actFinishCB = null;
        easingTimer.bIsFinish = true;
    }

    public void Show() => Own.Show(true);

    public void Hide() => Own.Show(false);

    public void Stop()
    {
        if (Figure.Exists())
        {
            Figure.ClearTrack(currentTrack);
        }
        else
        {
            World.Log.Error("no figure to stop: " + ObjectFinder.GetSceneObjectPath(Node), this);
        }
    }

    /// <summary>Back to the form at rest, with nothing playing.</summary>
    public void Reset() => Own.ToRest();

    public void CheckCanRun()
    {
        if (Figure.Exists())
        {
            Figure.TimeScale = GamePauseSystem.CheckActTypeCanRun(actType) ? _timeScale : 0;
        }
    }

    protected override void OnFrame()
    {
        if (Figure is { IsOn: true })
        {
            CheckCanRun();
        }
    }
}
