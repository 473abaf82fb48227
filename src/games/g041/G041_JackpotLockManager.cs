namespace Kavora.Games.G041;

/// <summary>The jackpot bars, which stand still on what they pay until the wheel has.</summary>
public sealed partial class G041_JackpotLockManager : JackpotBetLocks
{
    private G041_GameManager Hub { get; }

    /// <param name="levels">The bets from which the bars are open, from 1.</param>
    public G041_JackpotLockManager(Node screen, G041_GameManager hub, IReadOnlyList<int> levels)
        : base(screen, hub, levels)
    {
        Hub = hub;
    }

    public void PauseJackpotpUpdate() => PauseJpUpdate(Hub.gameData);

    /// <summary>Nothing after the wheel pays a jackpot.</summary>
    public void ContinueJackpotUpdate()
    {
        Hub.gameJpManager!.Enabled = true;
        Hub.HoldJackpots(false);
    }
}
