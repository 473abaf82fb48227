namespace Kavora.Client;

/// <summary>What scripts use of free games; compiled code begins them at a <see cref="Phase"/>.</summary>
public abstract partial class FreeGame
{
    public void FreeRecoverUiSet() => ReturnToStage();

    /// <summary>A player who comes back goes on with the next game.</summary>
    public void FreeRecover() => Begin(Phase.Play);

    /// <summary>A player who comes back after the last game finds the board with the total.</summary>
    public void FreeCollectRecover() => Begin(Phase.Collect);
}
