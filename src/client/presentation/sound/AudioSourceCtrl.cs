namespace Kavora.Client;

/// <summary>One sound of a sound system: plays, fades and waits, and stands still while its pause level may not run.</summary>
public class AudioSourceCtrl(Node node) : Component(node), IPauseSystemListener
{
    /// <summary>The source that plays; where none is set, that of the same object.</summary>
    public SoundSource? audioSource;
    public GamePauseSystem.ActType actType;

    /// <summary>From play to stop.</summary>
    public bool bIsUsing;
    public float fAudioVolumeOri;

    /// <summary>Whether the sound is mute apart from a screen that has the stage.</summary>
    public bool mOriMute;

    private readonly List<StepTask> _delayed = [];
    private bool _isInit;
    private bool _isPlaying;
    private float _oriVolForFade;
    private bool _fadePause;
    private Tween? _fadeTween;

    /// <summary>The source, looked up when it is first needed.</summary>
    public SoundSource Source
    {
        get
        {
            Init();
            return audioSource!;
        }
    }

    public bool IsFading => _fadeTween is { IsActive: true };

    public void Init()
    {
        if (_isInit)
        {
            return;
        }

        _isInit = true;
        audioSource ??= Node.Get<SoundSource>() ?? new SoundSource(Node);
        fAudioVolumeOri = _oriVolForFade = audioSource.Volume;
        if (!audioSource.PlaysAtOnce)
        {
            Enabled = false;
        }
    }

    public void Play()
    {
        Source.Play();
        _isPlaying = true;
        bIsUsing = true;
        Enabled = true;
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            Source.Pause();
        }
    }

    public void Stop()
    {
        Source.Stop();
        _isPlaying = false;
        bIsUsing = false;
        Enabled = false;
        _delayed.ForEach(static play => play.Stop());
        _delayed.Clear();
    }

    /// <summary>Counts only the time in which its pause level may run. Each of several delayed plays takes place.</summary>
    public void PlayWithDelay(float delay)
    {
        _delayed.RemoveAll(static play => play.Done);
        _delayed.Add(Run(WaitAndPlay(delay)));
    }

    /// <summary>Starts the sound later, at full volume whatever fade runs then.</summary>
    public void FadePlay(float delay) => Delay(delay, _FadePlay);

    public void FadePause(float duration)
    {
        if (Enabled)
        {
            _fadePause = true;
            FadeTo(0, duration);
        }
    }

    public void FadeResume(float duration)
    {
        if (_fadePause)
        {
            _fadePause = false;
            FadeTo(_oriVolForFade, duration);
        }
    }

    public void StopFadeTween()
    {
        if (_fadeTween is { IsPlaying: true })
        {
            _fadeTween.Kill();
        }
    }

    /// <summary>Fades the sound out. A detached one leaves its parent first, so that it outlives the screen, and goes away in the end.</summary>
    public void FadeStop(float delay, bool detach)
    {
        if (!Enabled)
        {
            return;
        }

        if (detach)
        {
            Node.MoveTo(World.Scenes.Current);
        }

        FadeTo(0, delay).OnComplete(() =>
        {
            Stop();
            if (detach)
            {
                Node.Destroy();
            }
        });
    }

    /// <summary>Moves the volume from where it is. Whatever fade runs ends there.</summary>
    public Tween FadeTo(float volume, float seconds)
    {
        _fadeTween?.Kill();
        return _fadeTween = World.Tweens.To(() => Source.Volume, value => Source.Volume = value, volume, seconds, this);
    }

    /// <summary>Ends the sound softly. It has its own volume again for whoever plays it next.</summary>
    public void FadeAway(float duration) => FadeTo(0, duration).OnComplete(() =>
    {
        Stop();
        ResumeOriVolume();
    });

    public void SetVolume(float vol) => fAudioVolumeOri = Source.Volume = vol;

    public void ResumeOriVolume() => Source.Volume = fAudioVolumeOri;

    public GamePauseSystem.ActType GetPauseLevel() => actType;

    public void Pause()
    {
        if (Source.IsPlaying)
        {
            Source.Pause();
        }

        _fadeTween?.Pause();
    }

    public void Resume()
    {
        // A source that its owner has started by itself was paused as well.
        if (!_isPlaying && !Source.IsPaused)
        {
            return;
        }

        Source.UnPause();
        if (Source is { Loop: false, Clip: null } && NetworkConfig.IsInternalTester)
        {
            World.Log.Error("[DEBUG] AudioSourceCtrl, clip不見：" + ObjectFinder.GetSceneObjectPath(Source.Node));
        }
        else if (!Source.Loop && !Source.IsPlaying)
        {
            bIsUsing = false;
            Enabled = false;
        }

        _fadeTween?.Play();
    }

    protected override void OnCreated()
    {
        Init();
        GamePauseSystem.RegisterListener(this);
    }

    protected override void OnDestroyed()
    {
        _fadeTween?.Kill();
        GamePauseSystem.UnregisterListener(this);
    }

    private void _FadePlay()
    {
        _fadeTween?.Kill();
        _fadeTween = null;
        Source.Volume = _oriVolForFade;
        Play();
    }

    private IEnumerator<Wait> WaitAndPlay(float delay)
    {
        yield return Wait.For(new WaitSeconds(actType).WaitWithStaticSeconds(delay));
        Play();
    }
}
