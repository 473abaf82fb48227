namespace Kavora.Client;

/// <summary>
/// The five special states for a feature that tells its way in tasks.
/// It serves <see cref="SlotFeature"/>, and wheels and picks with a base of their own.
/// </summary>
public sealed class SpecialSteps(Component feature) : ISpecialGameInterface
{
    private bool _isBusy;

    public bool IsAtAverage { get; init; }

    /// <summary>Leads into the feature.</summary>
    public required Func<IEnumerator<Wait>> Opening { get; init; }

    /// <summary>A feature is either played by this task, or by others until <see cref="IsOver"/> holds.</summary>
    public Func<IEnumerator<Wait>>? Playing { get; init; }

    public Func<bool>? IsOver { get; init; }

    /// <summary>Offers what was won and collects it.</summary>
    public Func<IEnumerator<Wait>>? Collecting { get; init; }

    /// <summary>Chooses the state that follows.</summary>
    public required Action Leaving { get; init; }

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB() => Begin(Opening);

    public bool PassWaitSpecialStartCB() => !_isBusy;

    public void WaitSpecialStartCB() => Begin(Playing);

    public bool PassWaitSpecialPlayingCB() => true;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => IsOver?.Invoke() ?? !_isBusy;

    public void WaitSpecialFinishCB() => Begin(Collecting);

    public bool PassWaitSpecialCollectClickedCB() => !_isBusy;

    public void WaitSpecialCollectClickedCB() => Leaving();

    private void Begin(Func<IEnumerator<Wait>>? step)
    {
        if (step is not null)
        {
            feature.Run(Play(step));
        }
    }

    private IEnumerator<Wait> Play(Func<IEnumerator<Wait>> step)
    {
        _isBusy = true;
        yield return Wait.For(step());
        _isBusy = false;
    }
}
