namespace Kavora.Client;

/// <summary>The five special states for a feature that tells its way in tasks. One that is taken up again begins while it is played.</summary>
public sealed class SpecialSteps(Component feature) : ISpecialGameInterface
{
    private bool _isBusy;

    /// <summary>Leads into the feature.</summary>
    public required Func<IEnumerator<Wait>> Opening { get; init; }

    /// <summary>A feature is either played by this task, or by others until <see cref="IsOver"/> holds.</summary>
    public Func<IEnumerator<Wait>>? Playing { get; init; }

    public Func<bool>? IsOver { get; init; }

    /// <summary>Offers what was won and collects it.</summary>
    public Func<IEnumerator<Wait>>? Collecting { get; init; }

    /// <summary>Leads out again, and chooses the state that follows.</summary>
    public required Func<IEnumerator<Wait>> Leaving { get; init; }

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

    public void WaitSpecialCollectClickedCB() => feature.Run(Leaving());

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
