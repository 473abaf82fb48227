namespace Kavora.Client;

/// <summary>
/// The clock that a machine's screen lives by. It stands while the game may not run, and for good once something on the screen has failed:
/// whoever waits for what has failed would wait for ever. Then the player signs in again, which brings the round back as the server has it.
/// </summary>
internal sealed class MachineClock : Component, IPauseSystemListener, IFailureGuard
{
    private readonly Clock _clock = new();
    private bool _hasFailed;

    public MachineClock(Node screen)
        : base(screen) => screen.Clock = _clock;

    public GamePauseSystem.ActType GetPauseLevel() => GamePauseSystem.ActType.LowLevel;

    public void Pause() => _clock.Stands = true;

    public void Resume() => _clock.Stands = _hasFailed;

    public void Failed(Exception error)
    {
        // What still runs in this frame may fail as well.
        if (!_hasFailed)
        {
            _hasFailed = _clock.Stands = true;
            SlotTransport.GiveUp("play", error);
        }
    }

    protected override void OnCreated() => GamePauseSystem.RegisterListener(this);

    protected override void OnDestroyed() => GamePauseSystem.UnregisterListener(this);
}
