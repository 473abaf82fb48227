namespace Kavora.Client;

/// <summary>
/// The five special states for a feature that tells its way in tasks.
/// It serves any <see cref="StagedFeature"/>, and wheels and picks with a base of their own: those give it to <see cref="FeatureMainGame.HandOver"/> and
/// end with <see cref="FeatureMainGame.TakeBack"/>.
/// </summary>
public sealed class SpecialSteps(Component feature) : ISpecialGameInterface
{
    private bool _isBusy;

    public bool IsAtAverage { get; init; }

    /// <summary>Leads into the feature.</summary>
    public required Func<IEnumerator<Wait>> Intro { get; init; }

    /// <summary>A feature is either played by this task, or by others until <see cref="IsOver"/> holds.</summary>
    public Func<IEnumerator<Wait>>? Play { get; init; }

    public Func<bool>? IsOver { get; init; }

    /// <summary>Offers what was won and collects it.</summary>
    public Func<IEnumerator<Wait>>? Collect { get; init; }

    /// <summary>Chooses the state that follows; free games on the main reels have a fixed one.</summary>
    public Action? HandBack { get; init; }

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB() => Begin(Intro);

    public bool PassWaitSpecialStartCB() => !_isBusy;

    public void WaitSpecialStartCB() => Begin(Play);

    public bool PassWaitSpecialPlayingCB() => true;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => IsOver?.Invoke() ?? !_isBusy;

    public void WaitSpecialFinishCB() => Begin(Collect);

    public bool PassWaitSpecialCollectClickedCB() => !_isBusy;

    public void WaitSpecialCollectClickedCB() => HandBack?.Invoke();

    private void Begin(Func<IEnumerator<Wait>>? step)
    {
        if (step is not null)
        {
            feature.Run(Follow(step));
        }
    }

    private IEnumerator<Wait> Follow(Func<IEnumerator<Wait>> step)
    {
        _isBusy = true;
        yield return Wait.For(step());
        _isBusy = false;
    }
}
