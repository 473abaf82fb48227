namespace Kavora.Games.G038;

/// <summary>Fifteen piles of coins; the fifth and the tenth win mega free games, the last ultra free games. The lowest third of the bets lights none.</summary>
public sealed class G038_MapManager(SlotStage stage, G038_GameManager hub, MatchCues cues)
    : LightMeter(stage.Screen, stage, hub, Piles, "g038_meter", new LockStyle(cues.MeterLocks, cues.MeterOpens) { LeastBet = hub.BetAboveLowestThird })
{
    private const int CoinSets = 15;
    private const int PrizeEvery = 5;

    private static IEnumerable<LampLook> Piles => Enumerable.Range(1, CoinSets).Select(set => new LampLook("coin-set", set % PrizeEvery == 0 ? 52 : 32));
}
