namespace Kavora.Games.G041;

/// <summary>The jackpot bars, which stand still on what they pay until the wheel has.</summary>
public sealed class G041_JackpotLockManager : JackpotBetLocks
{
    private G041_GameManager Hub { get; }

    /// <param name="levels">The bets from which the bars are open, from 1.</param>
    public G041_JackpotLockManager(Node screen, G041_GameManager hub, IReadOnlyList<int> levels)
        : base(screen, hub, levels)
    {
        Hub = hub;
    }

    /// <summary>A press on a bar, counted from 0.</summary>
    public void Btn_SetCurrentBet(int rIndex) => PressBar(rIndex);

    public void PauseJackpotpUpdate() => PauseJpUpdate(Hub.gameData);

    /// <summary>Nothing after the wheel pays a jackpot.</summary>
    public void ContinueJackpotUpdate()
    {
        Hub.gameJpManager!.Enabled = true;
        Hub.KeepJackpots(false);
    }

    /// <summary>The bet opens this jackpot, so it pays all that it has grown to.</summary>
    /// <param name="rJackpotId">From 1 for the smallest.</param>
    public bool GetCurrentBetBeRand(int rJackpotId) => IsUnlocked(rJackpotId - 1);
}
