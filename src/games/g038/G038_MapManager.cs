namespace Kavora.Games.G038;

/// <summary>Fifteen piles of coins; the fifth and the tenth win mega free games, the last ultra free games. The lowest third of the bets lights none.</summary>
public sealed class G038_MapManager : LightMeter
{
    /// <summary>Seconds from the alarm until a new pile is lit.</summary>
    public const float LightsAfter = .25f;

    private const int CoinSets = 15;
    private const int PrizeEvery = 5;

    public G038_MapManager(SlotStage stage, G038_GameManager hub, MatchCues cues)
        : base(stage.Screen, stage, hub, Piles, null, new LockStyle(cues.MeterLocks, cues.MeterOpens) { LeastBet = hub.BetAboveLowestThird, AtEntry = LockEntry.Closed })
    {
    }

    private static IEnumerable<LampLook> Piles => Enumerable.Range(1, CoinSets).Select(set => set % PrizeEvery > 0
        ? new LampLook("coin-set", 38)
        : new LampLook("coin-set", 44) { Name = set == CoinSets ? "g038_pile_ultra" : "g038_pile_mega" });
}
