namespace Kavora.Games.G033;

/// <summary>The four jackpot bars. One that the bet has not unlocked pays what it starts from, without its growth.</summary>
public sealed class G033_JackpotLockManager(Node screen, G033_GameManager hub) : JackpotBetLocks(screen, hub, JackpotSegment)
{
    private static readonly int[] JackpotSegment = [6, 7, 9, 12];

    /// <summary>During a feature the bars stand on what they would pay.</summary>
    public void PauseJpUpdate()
    {
        var info = hub.gameData.extraInfo;
        hub.gameJpManager!.StandAt([.. info.JpRandEachPrize.Zip(info.JpBaseEachPrize).Select((prize, bar) => IsUnlocked(bar) ? prize.First : prize.Second)]);
    }

    public void ContinueJpUpdate() => hub.gameJpManager!.Enabled = true;
}
