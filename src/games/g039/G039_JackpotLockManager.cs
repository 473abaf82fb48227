namespace Kavora.Games.G039;

/// <summary>While a bingo is paid the jackpot bars stand on what they will pay.</summary>
public sealed class G039_JackpotLockManager(G039_GameManager hub)
{
    public void PauseJackpotUpdate() => hub.gameJpManager!.Freeze(hub.gameData.extraInfo.JpRandEachPrize);

    /// <summary>The jackpots grow on; those that were won begin anew.</summary>
    public void ContinueJackpotUpdate(IEnumerable<int> won) => hub.RestartJackpots(won);
}
