namespace Kavora.Client;

/// <summary>What an easing plays, one step after the other. <see cref="EasingStart"/> begins them.</summary>
public readonly struct EasingSteps<T>(EasingRun run, T at, Action<float, T, T, EaseType, EaseType> add)
{
    /// <summary>Goes on to the next value, along one curve or along one for each direction.</summary>
    public EasingSteps<T> To(T value, float seconds, EaseType x = EaseType.Linear, EaseType? y = null)
    {
        add(seconds, at, value, x, y ?? x);
        run.Init(true);
        return new(run, value, add);
    }

    /// <summary>Rests where it is; with no seconds it only takes its place, on the next frame.</summary>
    public EasingSteps<T> Stay(float seconds) => To(at, seconds);

    /// <summary>Begins again at each end, until <see cref="EasingRun.bLoop"/> is taken back.</summary>
    public EasingSteps<T> Loops()
    {
        run.bLoop = true;
        return this;
    }

    public void OnComplete(Action? done) => run.actFinishCB = done;
}
