namespace Kavora.Games.G041;

/// <summary>For scripts: a press on a bar, and whether the bet opens it.</summary>
public partial class G041_JackpotLockManager
{
    /// <summary>A press on a bar, counted from 0.</summary>
    public void Btn_SetCurrentBet(int rIndex) => PressBar(rIndex);

    /// <summary>The bet opens this jackpot, so it pays all that it has grown to.</summary>
    /// <param name="rJackpotId">From 1 for the smallest.</param>
    public bool GetCurrentBetBeRand(int rJackpotId) => IsUnlocked(rJackpotId - 1);
}
